/*
 * Checks how runQueue spreads jobs and how withRetries waits, gives up or asks again. Timers and
 * Date are faked, so minutes of waiting pass at once and the noted seconds are exact; a load must
 * be started before the timers are run, or nothing would be due yet. The page counts as opened
 * from a file unless a test stubs location and fetch for a server.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { AskLater, runQueue, withRetries } from '../../src/platform/preloader'

beforeEach(() => {
  vi.useFakeTimers()
  vi.stubGlobal('location', { protocol: 'file:' })
})
afterEach(() => {
  vi.useRealTimers()
  vi.unstubAllGlobals()
})

test('the queue starts in order, keeps to its limit and counts what is done', async () => {
  const started: number[] = []
  const shares: number[] = []
  let running = 0
  let most = 0
  const jobs = Array.from({ length: 50 }, (_, i) => async () => {
    started.push(i)
    most = Math.max(most, ++running)
    // Jobs last 0, 7, 3, 10 ... milliseconds, so they end in another order than they start, and
    // places come free unevenly.
    await new Promise(resolve => setTimeout(resolve, (i * 7) % 11))
    running--
  })
  const queue = runQueue(jobs, 20, share => shares.push(share))
  await vi.runAllTimersAsync()
  await queue
  expect(started).toEqual([...started].sort((a, b) => a - b))
  expect(most).toBe(20)
  expect(shares.at(-1)).toBe(1)
})

// The pauses after a failure are 1, 2 and 4 seconds: 0, 1, 3, 7. A silent load adds 10 seconds of
// waiting to each: 0, 11, 23, 37.
test.each([
  { file: 'fails', load: () => Promise.reject(new Error('no')), seconds: [0, 1, 3, 7] },
  { file: 'never answers', load: () => new Promise(() => {}), seconds: [0, 11, 23, 37] },
])('a file that $file is tried at $seconds seconds, then the error names it', async ({ load, seconds }) => {
  const start = Date.now()
  const tries: number[] = []
  const loading = withRetries('kite.png', () => {
    tries.push((Date.now() - start) / 1000)
    return load()
  })
  // The expectation is attached before time moves, or the rejection would go unhandled while the
  // timers run.
  await Promise.all([expect(loading).rejects.toThrow('kite.png'), vi.runAllTimersAsync()])
  expect(tries).toEqual(seconds)
})

test('on a slow line a file may take its time, as long as others arrive', async () => {
  const arrivingAfter = (seconds: number) => vi.fn(() => new Promise(resolve => setTimeout(resolve, seconds * 1000)))
  // Each file arrives 8 seconds after the one before, within the 10 seconds that a lone silent
  // load is given; so even the one of 32 seconds is not asked for twice.
  const loads = [8, 16, 24, 32].map(arrivingAfter)
  await Promise.all([...loads.map(load => withRetries('file', load)), vi.runAllTimersAsync()])
  expect(loads.map(load => load.mock.calls.length)).toEqual([1, 1, 1, 1])
})

test('on a bad line a try needs one answer, not two', async () => {
  vi.stubGlobal('location', { protocol: 'https:' })
  vi.stubGlobal('fetch', () => Promise.reject(new Error('the line is down')))
  const load = vi.fn(async () => 'kite').mockRejectedValueOnce(new Error('the line is down'))
  const [file] = await Promise.all([withRetries('kite.png', load), vi.runAllTimersAsync()])
  expect(file).toBe('kite')
})

/** Asks a server that is busy for so many seconds, and tells when. */
async function triesOf(busyFor: number, retryAfter: () => string | null) {
  const start = Date.now()
  const tries: number[] = []
  const loading = withRetries('kite.png', async () => {
    tries.push((Date.now() - start) / 1000)
    if (tries.at(-1)! < busyFor) throw new AskLater(retryAfter())
  })
  const [outcome] = await Promise.allSettled([loading, vi.runAllTimersAsync()])
  return { tries, outcome: outcome.status }
}

// toUTCString drops the milliseconds, so a named time can lie up to a second earlier than meant:
// hence 6 and not 7.
test.each([
  ['does not say when', () => null, 1],
  ['names the seconds', () => '7', 7],
  ['names the time', () => new Date(Date.now() + 7000).toUTCString(), 6],
])('a busy server that %s is asked until it has time', async (_, retryAfter, wait) => {
  const { tries, outcome } = await triesOf(20, retryAfter)
  expect(outcome).toBe('fulfilled')
  expect(tries[1]).toBeGreaterThanOrEqual(wait)
  expect(tries[1]).toBeLessThan(wait + 3)
})

test.each<[string, (count: number, pause: number) => boolean]>([
  ['every second request', count => count % 2 === 1],
  ['a request that follows too soon', (count, pause) => count === 1 || pause < 100],
])('a server that turns away %s gives the file all the same', async (_, turnsAway) => {
  let count = 0
  let last = 0
  // Requests by fetch and by load count alike, and a refused one restarts the pause, too.
  const isRefused = () => {
    const pause = Date.now() - last
    last = Date.now()
    return turnsAway(++count, pause)
  }
  vi.stubGlobal('location', { protocol: 'https:' })
  vi.stubGlobal('fetch', async () => new Response('kite', { status: isRefused() ? 429 : 200 }))
  const loading = withRetries('kite.png', async () => {
    if (isRefused()) throw new AskLater(null)
    return 'kite'
  })
  await vi.advanceTimersByTimeAsync(60_000)
  // A race with a plain value does not wait: a load still pending after the minute gives
  // 'nothing'.
  expect(await Promise.race([loading, 'nothing'])).toBe('kite')
})

test.each([null, '86400'])('a server that is busy for ever is given up after a while, whatever it says: %s', async retryAfter => {
  const { tries, outcome } = await triesOf(Number.POSITIVE_INFINITY, () => retryAfter)
  expect(outcome).toBe('rejected')
  expect(tries.at(-1)).toBeLessThan(180)
})
