/*
 * Feeds made-up pointer events to hookPointer and compares the calls that reach its target, in
 * order and with their arguments. Canvas and window are bare event targets, so nothing but the
 * listeners is at work.
 */
import { expect, test, vi } from 'vitest'
import { hookPointer } from '../../src/platform/pointer_input'

test('each finger is told by its number, a lost one is let go, and the right button of a mouse presses, too', () => {
  const window = new EventTarget()
  vi.stubGlobal('window', window)
  // The canvas is shown at half its 800 by 480 and begins at 100, so clientX 310 becomes (310 -
  // 100) * 2 = 420 and clientY 10 becomes 20.
  const canvas = Object.assign(new EventTarget(), {
    getBoundingClientRect: () => ({ left: 100, top: 0, width: 400, height: 240 }),
    setPointerCapture() {},
  })
  const told: string[] = []
  const tell =
    (what: string) =>
    (...news: unknown[]) =>
      void told.push([what, ...news].join(' '))
  const target = { press: tell('press'), move: tell('move'), release: tell('release'), cancel: tell('cancel'), leave: tell('leave') }
  hookPointer(canvas as unknown as HTMLCanvasElement, 800, 480, target)
  const touch = (type: string, pointerId: number, clientX: number, button = 0) =>
    canvas.dispatchEvent(Object.assign(new Event(`pointer${type}`), { pointerId, button, clientX, clientY: 10 }))

  const [thumb, finger] = [1, 2]
  const rightButton = 2
  touch('down', thumb, 100)
  touch('down', finger, 300)
  touch('move', finger, 310)
  touch('up', finger, 310)
  touch('leave', finger, 310)
  touch('cancel', thumb, 100)
  touch('down', finger, 150, rightButton)
  // A blur names no finger, so the last cancel comes without a number.
  window.dispatchEvent(new Event('blur'))
  vi.unstubAllGlobals()
  expect(told).toEqual([
    'press 0,20 1',
    'press 400,20 2',
    'move 420,20 2',
    'release 420,20 2',
    'leave 2',
    'cancel 1',
    'press 100,20 2',
    'cancel',
  ])
})
