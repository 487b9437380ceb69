import { expect, test } from 'vitest'
import { nodeCanvas } from '../../tools/look/node_stage'
import { watch } from './watch'

test.each([
  ['Mc_Rabbitjumplefttorightcopy2', ['9 JumpSound', '42 JumpSound', '84 JumpSound', '115 JumpSound', '130 rabComeDone']],
  ['banny_runout', ['13 JumpSound', '33 JumpSound']],
  ['catjumpin', ['16 JumpSound', '43 JumpSound', '52 comeNuviDone']],
])('%s plays once, with its sounds and calls on their frames', (symbol, expected) => {
  expect(watch(symbol).during(300)).toEqual(expected)
})

type Shown = [symbol: string, frame: number | string, ticks: number, x: number, y: number, scale: number]

/** The edges of what is drawn firmly: left, top, right and bottom. Soft shadows don't count. */
function edges([symbol, frame, ticks, x, y, scale]: Shown) {
  const { stage, clip, during } = watch(symbol)
  clip.stopAt(frame)
  during(ticks)
  const { canvas, renderer } = nodeCanvas(800, 480)
  Object.assign(clip, { x, y, scaleX: scale, scaleY: scale })
  stage.draw(renderer)
  const { data } = canvas.getContext('2d').getImageData(0, 0, 800, 480)
  const drawn = Array.from({ length: 800 * 480 }, (_, i) => i).filter(i => data[4 * i + 3]! > 200)
  const across = drawn.map(i => i % 800).sort((a, b) => a - b)
  return [across[0]!, Math.floor(drawn[0]! / 800), across.at(-1)!, Math.floor(drawn.at(-1)! / 800)]
}

const sittingRabbit: Shown = ['Mc_Rabbit', 'normal', 1, 452.5, 298.7, 0.42]

test.each<[string, Shown, Shown]>([
  ['the rabbit has hopped in', ['Mc_Rabbitjumplefttorightcopy2', 130, 0, -40, 240, 0.291], sittingRabbit],
  ['it has thrown the kite', ['Mc_rabbitstnd_ballthrowcatcopy', 31, 0, 453.5, 287, 0.462], sittingRabbit],
  ['it starts to flee', sittingRabbit, ['Mc_Rabbit', 'scarryBack', 1, 452.5, 298.7, 0.42]],
  ['the cat has hopped in', ['Mc_catstnd2', 'comeNuvi', 53, 622.1, 309.2, 0.767], ['Mc_catstnd2', 'normal', 1, 622.1, 309.2, 0.767]],
])('when %s, the next clip takes over without a jerk', (_, before, after) => {
  const [from, to] = [edges(before), edges(after)]
  for (const [i, edge] of from.entries()) expect(Math.abs(edge - to[i]!)).toBeLessThanOrEqual(1)
})
