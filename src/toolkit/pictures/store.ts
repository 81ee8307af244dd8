import { type CacheTask, cacheFileName, PICTURES_FOLDER } from './cacheFiles'

/** Base URL of the demos' remote pictures and streams. The app ships them, unless another server is configured. */
const REMOTE = import.meta.env.VITE_REMOTE_ADDRESS ?? 'remote/'

export const remoteUrl = (file: string) => REMOTE + file

/** How long a picture waits for a slow cache, in ms, before it is also requested from the network. */
const PATIENCE = 150

async function fromDevice(file: string) {
  const root = await navigator.storage.getDirectory()
  const folder = await root.getDirectoryHandle(PICTURES_FOLDER)
  const handle = await folder.getFileHandle(cacheFileName(file))
  const picture = await handle.getFile()
  if (!picture.size) throw new Error('Not written yet')
  return picture
}

async function fromNetwork(file: string) {
  const answer = await fetch(remoteUrl(file))
  if (!answer.ok) throw new Error(`${file}: ${answer.status}`)
  return answer.blob()
}

async function load(file: string) {
  const kept = fromDevice(file)
  const late = new Promise<never>((_, give) => setTimeout(give, PATIENCE))
  // Whichever responds first: a slow cache is still faster than a server that doesn't respond.
  const picture = await Promise.race([kept, late]).catch(() => Promise.any([kept, fromNetwork(file)]))
  tellKeeper(picture instanceof File ? { used: file } : { keep: file, picture })
  return URL.createObjectURL(picture)
}

const shown = new Map<string, Promise<string>>()

/** Returns a URL for `<img>`. The picture comes from the cache, or else is fetched once and then cached. */
export function pictureUrl(file: string): Promise<string> {
  const known = shown.get(file)
  if (known) return known
  // Some servers don't let pages read a picture with `fetch` (CORS). An `<img>` can still load it from the remote URL.
  const address = load(file).catch(() => {
    shown.delete(file)
    return remoteUrl(file)
  })
  shown.set(file, address)
  return address
}

/** Deletes a cached picture that turned out to be damaged, and returns the remote URL to show instead. */
export function forgetPicture(file: string) {
  shown.set(file, Promise.resolve(remoteUrl(file)))
  tellKeeper({ forget: file })
  return remoteUrl(file)
}

let keeper: Promise<Worker> | undefined

/** Sends a task to the worker that caches pictures. The worker is started when the page is idle. */
function tellKeeper(task: CacheTask) {
  keeper ??= new Promise((ready) => {
    const idle = window.requestIdleCallback ?? ((start: () => void) => setTimeout(start, 1000))
    idle(() => ready(new Worker(new URL('./cache.worker.ts', import.meta.url), { type: 'module' })), {
      timeout: 5000,
    })
  })
  keeper.then((worker) => worker.postMessage(task))
}
