import { expect, test } from 'vitest'
import { faultsOf } from '../../tools/pictures/check'

const row = { id: 'sun', width: 20, height: 10 }
const drawing = (inside: string, size = 'width="20" height="10" viewBox="0 0 20 10"') =>
  `<svg xmlns="http://www.w3.org/2000/svg" ${size}>${inside}</svg>`

test.each([
  { what: 'a drawing as it should be', svg: drawing('<path fill="#FFE27A" stroke="none"/>'), fault: undefined },
  { what: 'the wrong size', svg: drawing('', 'width="20" height="12" viewBox="0 0 20 12"'), fault: 'must be 20 by 10' },
  { what: 'a gradient that nobody defines', svg: drawing('<path fill="url(#sky)"/>'), fault: 'nothing is called #sky' },
  { what: 'a part that nobody has drawn', svg: drawing('<use href="#head"/>'), fault: 'nothing is called #head' },
  { what: 'a colour that is none', svg: drawing('<path stroke="#12345"/>'), fault: 'unknown colour #12345' },
])('$what', ({ svg, fault }) => {
  const faults = faultsOf(row, svg)
  expect(faults).toEqual(fault ? [expect.stringContaining(fault)] : [])
})
