/*
 * Checks which events of a page reach the callbacks given to hookAppEvents. Before each test,
 * document and window are stubbed with maps of handlers by event name; a test calls a handler
 * straight from its map and compares the order of callbacks in told.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { hookAppEvents } from '../../src/platform/app_events'

let told: string[]
/** What the page has hooked, to be called as an app or a browser does. */
let handlers: Record<'document' | 'window', Map<string, (event?: { isTrusted: boolean }) => void>>

beforeEach(() => {
  told = []
  handlers = { document: new Map(), window: new Map() }
  // Map.set takes key and value as addEventListener takes type and handler, so each map fills
  // itself; a second handler for one type would replace the first.
  for (const [name, heard] of Object.entries(handlers)) vi.stubGlobal(name, { addEventListener: heard.set.bind(heard) })
  const tell = (what: string) => () => void told.push(what)
  hookAppEvents({ onPause: tell('pause'), onResume: tell('resume'), onOffline: tell('offline'), onOnline: tell('online') })
})
afterEach(() => vi.unstubAllGlobals())

test.each([
  ['that a browser tells of a hidden tab that it thaws is none', { isTrusted: true }, []],
  ['of an app counts', { isTrusted: false }, ['resume']],
  ['of an app that calls the handler without an event counts', undefined, ['resume']],
])('a resume %s', (_, event, expected) => {
  handlers.document.get('resume')!(event)
  expect(told).toEqual(expected)
})

test.each(['document', 'window'] as const)('in an app a lost network is reported, though only the %s may tell of it', teller => {
  handlers.document.get('deviceready')?.()
  for (const type of ['offline', 'online']) handlers[teller].get(type)!()
  expect(told).toEqual(['offline', 'online'])
})
