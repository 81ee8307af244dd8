import { fileNameOf, type KeeperTask, PICTURES_FOLDER } from './kept'

/** Where the demos' remote pictures and streams live; the app ships them, another server can stand in. */
const REMOTE = import.meta.env.VITE_REMOTE_ADDRESS ?? 'remote/'

export const remoteAddress = (file: string) => REMOTE + file

/** ms after which a slow device store no longer keeps a picture waiting. */
const PATIENCE = 150

async function fromDevice(file: string) {
  const root = await navigator.storage.getDirectory()
  const folder = await root.getDirectoryHandle(PICTURES_FOLDER)
  const handle = await folder.getFileHandle(fileNameOf(file))
  const picture = await handle.getFile()
  if (!picture.size) throw new Error('Not written yet')
  return picture
}

async function fromNetwork(file: string) {
  const answer = await fetch(remoteAddress(file))
  if (!answer.ok) throw new Error(`${file}: ${answer.status}`)
  return answer.blob()
}

async function load(file: string) {
  const kept = fromDevice(file)
  const late = new Promise<never>((_, give) => setTimeout(give, PATIENCE))
  // On a line that does not answer, a slow store still comes first.
  const picture = await Promise.race([kept, late]).catch(() => Promise.any([kept, fromNetwork(file)]))
  tellKeeper(picture instanceof File ? { used: file } : { keep: file, picture })
  return URL.createObjectURL(picture)
}

const shown = new Map<string, Promise<string>>()

/** An address for `<img>`: from the device if it has the picture, else fetched once and kept. */
export function pictureAddress(file: string): Promise<string> {
  const known = shown.get(file)
  if (known) return known
  // A server that lets pages show a picture but not read it: the browser's own loading is left.
  const address = load(file).catch(() => {
    shown.delete(file)
    return remoteAddress(file)
  })
  shown.set(file, address)
  return address
}

/** The kept file turned out to be damaged: shows the remote one and forgets the other. */
export function forgetPicture(file: string) {
  shown.set(file, Promise.resolve(remoteAddress(file)))
  tellKeeper({ forget: file })
  return remoteAddress(file)
}

let keeper: Promise<Worker> | undefined

/** The keeper starts when the page has come to rest, and works beside it. */
function tellKeeper(task: KeeperTask) {
  keeper ??= new Promise((ready) => {
    const idle = window.requestIdleCallback ?? ((start: () => void) => setTimeout(start, 1000))
    idle(() => ready(new Worker(new URL('./keeper.worker.ts', import.meta.url), { type: 'module' })), {
      timeout: 5000,
    })
  })
  keeper.then((worker) => worker.postMessage(task))
}
