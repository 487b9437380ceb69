// Loads files in parallel, with retries and a timeout.

/** Milliseconds between the tries of a file. Together they cover a short loss of the network. */
const waits = [1000, 2000, 4000]
/** Milliseconds. A try fails when no data has arrived for so long, of any file: on a slow connection one file may wait for the others. */
const longestSilence = 10_000
/** Milliseconds for which a server may turn all requests away before that counts as a failure, and the longest wait that it can ask for. */
const longestRefusal = 60_000
/** Milliseconds. A picture or script that fails does not tell why: so long after a refusal it is taken for another one. */
const refusalHolds = 10_000

let lastArrival = 0
let lastRefusal = Number.NEGATIVE_INFINITY
const noteArrival = () => {
  lastArrival = performance.now()
}

/** The server has answered, and has no such file. */
export class NoSuchFile extends Error {}

/** The server has the file, but wants to be asked later: in so many seconds, or at a date. */
export class AskLater extends Error {
  readonly wait: number

  constructor(retryAfter: string | null) {
    super('the server is too busy')
    this.wait = Number(retryAfter) * 1000 || Date.parse(retryAfter ?? '') - Date.now() || 0
  }
}

const isBusy = (status: number) => status === 429 || status === 503

/**
 * Fetches one file. `fetch` would refuse the file: addresses from which an app may serve the page, and there a file that
 * arrived has the status 0.
 */
export function request<T>(url: string, responseType: 'json' | 'arraybuffer' | 'blob', signal: AbortSignal) {
  return new Promise<T>((resolve, reject) => {
    const call = new XMLHttpRequest()
    call.open('GET', url)
    call.responseType = responseType
    call.onprogress = () => call.status < 400 && noteArrival()
    call.onload = () => {
      if (call.status === 404) reject(new NoSuchFile('the server has none'))
      else if (isBusy(call.status)) reject(new AskLater(call.getResponseHeader('Retry-After')))
      else if (call.status !== 200 && call.status !== 0) reject(new Error(`the server answers ${call.status}`))
      else if (!call.response) reject(new NoSuchFile(`it is no ${responseType}`))
      else resolve(call.response)
    }
    call.onerror = () => reject(new Error('it cannot be reached'))
    signal.addEventListener('abort', () => call.abort())
    call.send()
  })
}

/** Replaces the copy that the browser keeps of a file, for it may be damaged, or a refusal. Tells whether a new one has come. */
export async function renew(url: string, signal: AbortSignal) {
  // Only from a server: nothing else is kept.
  if (!location.protocol.startsWith('http')) return false
  const response = await fetch(url, { cache: 'reload', signal })
  if (isBusy(response.status)) throw new AskLater(response.headers.get('Retry-After'))
  if (!response.ok) return false
  // What is not read to its end is not kept.
  const reader = response.body!.getReader()
  while (!(await reader.read()).done) noteArrival()
  return true
}

export function loadPicture(url: string, signal?: AbortSignal) {
  return new Promise<HTMLImageElement>((resolve, reject) => {
    const picture = new Image()
    picture.onload = () => resolve(picture)
    picture.onerror = () => reject(new Error('no picture has come'))
    // Otherwise the next try would join the request that hangs.
    signal?.addEventListener('abort', () => picture.removeAttribute('src'))
    picture.src = url
  })
}

/** Decoded off the main thread, and kept decoded. */
export const loadUnpackedPicture = async (url: string, signal: AbortSignal) => createImageBitmap(await request<Blob>(url, 'blob', signal))

/** Runs the callback once no data has arrived for too long, and returns a function that calls this off. */
function onSilence(callback: () => void) {
  const check = () => {
    const left = lastArrival + longestSilence - performance.now()
    if (left > 0) timer = setTimeout(check, left)
    else callback()
  }
  let timer = setTimeout(check, longestSilence)
  return () => clearTimeout(timer)
}

async function withTimeLimit<T>(load: (signal: AbortSignal) => Promise<T>) {
  const control = new AbortController()
  let endLimit!: () => void
  const silence = new Promise<never>((_, reject) => {
    endLimit = onSilence(() => {
      reject(new Error('no answer has come'))
      control.abort()
    })
  })
  try {
    const result = await Promise.race([load(control.signal), silence])
    noteArrival()
    return result
  } finally {
    endLimit()
  }
}

/** Whether a try has failed because the server turns requests away for now. If nothing else arrives for too long, that is a failure, too. */
function isRefusal(error: unknown) {
  const now = performance.now()
  if (error instanceof AskLater) lastRefusal = now
  return now < lastRefusal + refusalHolds && now < lastArrival + longestRefusal
}

/** As long as the server asks for, or longer each time. Spread, or all requests would come back at once. */
const waitAfterRefusal = (refusals: number, error: unknown) =>
  Math.min(Math.max(error instanceof AskLater ? error.wait : 0, 1000 * 1.3 ** refusals), longestRefusal) * (1 + Math.random() / 4)

/** One try to load a file. The signal aborts it. */
export type Load<T> = (url: string, signal: AbortSignal) => Promise<T>

interface RetryOptions {
  /** Whether the file may come at the next try, after this error. */
  isTemporary?(error: unknown): boolean
  /** Runs when the server has turned the file away and nothing else arrives any more. */
  onStall?(): void
}

/**
 * Rejects after the last try, or after an error that is not temporary, and names the file. From the second try on the server is asked for a
 * new copy. Refusals do not count. While a file waits it keeps its place in the queue, so that fewer are requested at once.
 */
export async function withRetries<T>(url: string, load: Load<T>, { isTemporary = () => true, onStall = () => {} }: RetryOptions = {}) {
  let failures = 0
  let refusals = 0
  let isRenewed = false
  for (;;) {
    try {
      return await withTimeLimit(async signal => {
        const wasRenewed = isRenewed
        isRenewed = false
        // Where the browser may not reuse the new copy, each try takes two requests, and a busy server may turn away the second every time.
        // So after a try that has renewed the file in vain, the file alone is asked for first.
        if (wasRenewed)
          try {
            return await load(url, signal)
          } catch (error) {
            if (signal.aborted) throw error
          }
        if (failures || refusals)
          isRenewed = await renew(url, signal).catch(error => {
            // On a bad line the file itself may still come.
            if (error instanceof AskLater || signal.aborted) throw error
            return false
          })
        // If the file hangs, the next request for it may hang, too, unless the copy is renewed first.
        signal.onabort = () => {
          isRenewed = false
        }
        return load(url, signal)
      })
    } catch (error) {
      const isRefused = isRefusal(error)
      if (isRefused) onSilence(onStall)
      // A server that has given the new copy soon has time again.
      const wait = isRefused ? waitAfterRefusal(isRenewed ? 0 : refusals++, error) : waits[failures++]
      if (!wait || !isTemporary(error)) throw new Error(`${url.split('?')[0]} did not load: ${(error as Error).message}`)
      await new Promise(resolve => setTimeout(resolve, wait))
    }
  }
}

/** Starts the jobs in order, at most `atOnce` at a time, and tells after each which share of them is done. */
export async function runQueue(jobs: readonly (() => Promise<unknown>)[], atOnce: number, onProgress: (share: number) => void) {
  const waiting = jobs.values()
  let done = 0
  // All workers take their jobs from the same iterator.
  const work = async () => {
    for (const job of waiting) {
      await job()
      onProgress(++done / jobs.length)
    }
  }
  await Promise.all(Array.from({ length: atOnce }, work))
}
