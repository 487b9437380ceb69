// Loads files over the web, many at a time.

/**
 * Fetches one file. `fetch` would refuse the file: addresses from which an app may serve the page, and there a file that
 * arrived has the status 0.
 */
export function request<T>(url: string, responseType: 'json' | 'arraybuffer') {
  return new Promise<T>((resolve, reject) => {
    const failed = () => reject(new Error(`${url} did not load`))
    const call = new XMLHttpRequest()
    call.open('GET', url)
    call.responseType = responseType
    call.onload = () => (call.response && (call.status === 200 || call.status === 0) ? resolve(call.response) : failed())
    call.onerror = failed
    call.send()
  })
}

export async function loadPicture(url: string) {
  const picture = new Image()
  await new Promise((resolve, reject) => {
    picture.onload = resolve
    picture.onerror = () => reject(new Error(`${url} did not load`))
    picture.src = url
  })
  return picture
}

/** Tries a job up to three times, then does without its result. */
export async function persist(job: () => Promise<unknown>) {
  for (let tries = 3; tries > 0; tries--) {
    try {
      return await job()
    } catch {}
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
