import { type CacheTask, cacheFileName, PICTURES_FOLDER } from './cacheFiles'

/** Base URL of the demos' pictures, clips and sounds: the app's own folder `remote/`, unless another server is set. */
const REMOTE_BASE_URL = import.meta.env.VITE_REMOTE_ADDRESS ?? 'remote/'

export const remoteUrl = (file: string) => REMOTE_BASE_URL + file

/** If reading a picture from the cache takes longer than this, it is also requested from the network. */
const CACHE_TIMEOUT_MS = 150

async function readFromCache(file: string) {
  const root = await navigator.storage.getDirectory()
  const folder = await root.getDirectoryHandle(PICTURES_FOLDER)
  const handle = await folder.getFileHandle(cacheFileName(file))
  const picture = await handle.getFile()
  if (!picture.size) throw new Error('Not written yet')
  return picture
}

async function fetchPicture(file: string) {
  const response = await fetch(remoteUrl(file))
  if (!response.ok) throw new Error(`${file}: ${response.status}`)
  return response.blob()
}

async function load(file: string) {
  const cached = readFromCache(file)
  const timeout = new Promise<never>((_, reject) => setTimeout(reject, CACHE_TIMEOUT_MS))
  // After the timeout, use whichever responds first: a slow cache is still faster than a server that doesn't respond.
  const picture = await Promise.race([cached, timeout]).catch(() => Promise.any([cached, fetchPicture(file)]))
  sendToCacheWorker(picture instanceof File ? { used: file } : { cache: file, picture })
  return URL.createObjectURL(picture)
}

const pictureUrls = new Map<string, Promise<string>>()

/** Returns a URL for `<img>`. The picture is read from the cache, or else fetched once and then cached. */
export function pictureUrl(file: string): Promise<string> {
  const known = pictureUrls.get(file)
  if (known) return known
  // Some servers don't let pages read a picture with `fetch` (CORS). An `<img>` can still load it from the remote URL.
  const url = load(file).catch(() => {
    pictureUrls.delete(file)
    return remoteUrl(file)
  })
  pictureUrls.set(file, url)
  return url
}

/** Deletes a cached picture that turned out to be damaged, and returns the remote URL to show instead. */
export function deleteCachedPicture(file: string) {
  pictureUrls.set(file, Promise.resolve(remoteUrl(file)))
  sendToCacheWorker({ delete: file })
  return remoteUrl(file)
}

let cacheWorker: Promise<Worker> | undefined

/** Sends a task to the worker that caches pictures. The worker is started when the page is idle. */
function sendToCacheWorker(task: CacheTask) {
  cacheWorker ??= new Promise((resolve) => {
    const whenIdle = window.requestIdleCallback ?? ((start: () => void) => setTimeout(start, 1000))
    whenIdle(() => resolve(new Worker(new URL('./cache.worker.ts', import.meta.url), { type: 'module' })), {
      timeout: 5000,
    })
  })
  cacheWorker.then((worker) => worker.postMessage(task))
}
