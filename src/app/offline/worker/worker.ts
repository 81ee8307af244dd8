import { fileNameOf, PICTURES_FOLDER } from '@/toolkit/pictures/kept'
import { rangeOf } from '../../../../scripts/range.mjs'

declare const self: ServiceWorkerGlobalScope

/** Filled in when the app is built. */
declare const RELEASE: {
  /** The app's page itself, which names the scripts that it starts with. */
  page: string
  /** Scripts, styles, fonts and one flag. Their names change with their content. */
  files: string[]
  /** Plain pages, and pictures that are no demo's own, whether the first visit meets them or not. */
  catalogue: string[]
  /** All others, with a digest of each: pictures, clips, songs, plain pages. */
  others: Record<string, string>
}
const release = RELEASE

/** Files of all releases that a page may still run on, and the page of the newest that is here completely. */
const APP = 'app'
/** What the user has met so far of everything else. */
const SEEN = 'seen'

const addressOf = (file: string) => new URL(file, self.registration.scope).href
const PAGE = addressOf('./')

self.addEventListener('install', (event) => event.waitUntil(prepare()))

/**
 * A new release is fetched as a whole beside the old one. Putting its page in place is the last step: from then on the
 * app starts with the new release, while the pages already open go on with their own files.
 */
async function prepare() {
  const app = await fetchMissing(APP, release.files)
  await fetchMissing(SEEN, release.catalogue)
  if (!(await hasRoom())) throw new Error('The device has no room for this release')
  // Chrome doesn't tell how much is left: there the changed pictures would leave no room for the page.
  const room = addressOf('room')
  await app.delete(room) // An update that broke off may have left its own.
  await app.put(room, new Response(release.page))
  await renewSeen()
  // Not every browser has their store, and not every user has seen one.
  await dropOldPictures().catch(() => {})
  const next = await page()
  // A release that waited may be taking over right now, and older ones clear away what is newer.
  const { active } = self.registration
  if (active?.state === 'activating')
    await new Promise((settled) => active.addEventListener('statechange', settled, { once: true }))
  await fetchMissing(APP, release.files)
  await refusePages()
  await app.delete(room)
  await replace(app, PAGE, next)
}

/** This release's page, with all that the server says about its page, such as a content policy. */
async function page() {
  const { ok, status, headers: served } = await fetch(PAGE, { cache: 'no-store' })
  if (!ok) throw new Error(`The server answers ${status} for the page`)
  const headers = new Headers(served)
  headers.set('content-type', 'text/html; charset=utf-8')
  // These tell of the text as it was sent.
  for (const name of ['content-encoding', 'content-length', 'etag', 'vary']) headers.delete(name)
  return new Response(release.page, { headers })
}

async function fetchMissing(name: string, files: string[]) {
  const cache = await caches.open(name)
  const there = new Set((await cache.keys()).map((request) => request.url))
  await cache.addAll(files.map(addressOf).filter((address) => !there.has(address)))
  return cache
}

/**
 * Many servers answer with the app's page for a file that is not there, as while a release is being copied to them, and
 * the browser may keep that answer. As a script it would stop the app for good.
 */
async function refusePages() {
  const app = await caches.open(APP)
  const isPage = async (address: string) =>
    (await keptFile(address))?.headers.get('content-type')?.startsWith('text/html')
  // Some servers don't know the type of fonts and the like, and call them pages, too.
  for (const address of release.files.filter((file) => /\.(css|js)$/.test(file)).map(addressOf)) {
    if (!(await isPage(address))) continue
    await app.add(new Request(address, { cache: 'reload' }))
    if (await isPage(address)) throw new Error(`The server has no ${address} yet`)
  }
}

/** Fetches what has changed among the files that the device has. One that finds no room there stays as it was. */
async function renewSeen() {
  const seen = await caches.open(SEEN)
  const digests = new Map(Object.entries(release.others).map(([file, digest]) => [addressOf(file), digest]))
  // One after the other: on a full disk another one could take the room that an old file needs again.
  for (const { url } of await seen.keys()) {
    const kept = await keptFile(url)
    const digest = digests.get(url)
    if ((await digestOf(kept)) === digest || !(await hasRoom())) continue
    // Of a file that the release does not name, only the server knows.
    const tag = !digest && kept?.headers.get('etag')
    const answer = await fetch(url, { cache: 'no-store', headers: tag ? { 'if-none-match': tag } : {} })
    if (answer.status === 404) await seen.delete(url)
    if (!answer.ok) continue
    await answer.clone().blob() // A line that breaks ends it here. What then still fails is a full disk.
    await replace(seen, url, answer).catch(() => {})
  }
}

/** On a full disk Chrome loses the old file where the new one does not fit. It comes back then: its room is still free. */
async function replace(cache: Cache, address: string, file: Response) {
  const old = await cache.match(address, { ignoreVary: true })
  const content = await contentOf(old)
  await cache.put(address, file).catch(async (error) => {
    if (old) await cache.put(address, new Response(content, old))
    throw error
  })
}

/** The pages' own store would go on showing what has changed. Each goes once the new one is here. */
async function dropOldPictures() {
  const folder = await picturesFolder()
  for await (const name of folder.keys()) {
    const file = `remote/${decodeURIComponent(name)}`
    const digest = release.others[file]
    const picture = await (await folder.getFileHandle(name)).getFile()
    if (!digest || (await digestOf(picture)) === digest) continue
    const address = addressOf(file)
    await keepAhead(address, 'no-store')
    // The browser keeps one that a page is just writing.
    if (await keptFile(address)) await folder.removeEntry(name).catch(() => {})
  }
}

/** A file that can't be read any more counts as an empty one. */
const contentOf = async (file?: Response | Blob) =>
  (await file?.arrayBuffer().catch(() => undefined)) ?? new ArrayBuffer()

/** The same as `release.ts` writes. */
async function digestOf(file?: Response | Blob) {
  const digest = await crypto.subtle.digest('SHA-256', await contentOf(file))
  return btoa(String.fromCharCode(...new Uint8Array(digest, 0, 3)))
}

self.addEventListener('activate', (event) => event.waitUntil(takeOver()))

/** No page of an older release is open any more. If a newer one is here or on its way, that one clears up in its turn. */
async function takeOver() {
  const app = await caches.open(APP)
  const own = new Set([PAGE, ...release.files.map(addressOf)])
  const { installing, waiting } = self.registration
  if (!installing && !waiting)
    for (const { url } of await app.keys()) if (isOurs(url) && !own.has(url)) await app.delete(url)
  await self.clients.claim()
}

/** The first page of all tells what it had loaded before there was a worker to see it; each one, which demo is open. */
self.addEventListener('message', (event) => {
  const { loaded = [], opened }: { loaded?: string[]; opened?: string } = event.data
  const pictures = Object.keys(release.others).filter((file) => file.split('/').includes(opened ?? ''))
  event.waitUntil(keepAllAhead([...loaded.filter(isOurs), ...pictures.map(addressOf)]))
})

/** Three at a time: all at once, they would be in the way of what the page itself asks for next. */
async function keepAllAhead(addresses: string[]) {
  const waiting = addresses.values()
  const keepNext = async () => {
    for (const address of waiting) await keepAhead(address)
  }
  await Promise.all([keepNext(), keepNext(), keepNext()])
}

/** Puts a file on the device that nobody waits for. */
async function keepAhead(address: string, cache: RequestCache = 'default') {
  if ((await keptFile(address)) || !(await hasRoom())) return
  const fetched = await fetch(address, { priority: 'low', cache }).catch(() => undefined)
  if (fetched) await keep(fetched)
}

self.addEventListener('fetch', (event) => {
  const { request } = event
  if (request.method !== 'GET' || request.cache === 'no-store' || !isOurs(request.url)) return
  event.respondWith(answer(event, request))
})

const isOurs = (address: string) => address.startsWith(self.registration.scope)

async function answer(event: FetchEvent, request: Request): Promise<Response> {
  const address = request.url.replace(/[?#].*/, '')
  if (request.mode === 'navigate' && (address === PAGE || address === addressOf('index.html'))) {
    const page = await caches.match(PAGE)
    // Where the disk was full, Firefox may have kept an empty one.
    return page ? new Response((await page.text().catch(() => '')) || release.page, page) : fetch(request)
  }
  if (isRemotePicture(address))
    return (await keptFile(address)) ?? fetch(request).catch(() => keptPicture(address))
  const range = request.headers.get('range')
  return range ? partFromDevice(event, request, range) : fromDevice(event, request)
}

/** The file as it was first met, else from the network and kept. */
async function fromDevice(event: ExtendableEvent, file: Request) {
  const kept = await keptFile(file)
  // Servers that lead `buy.html` to `buy` mark their answer, and as a page of its own no browser opens it then.
  if (kept) return kept.redirected ? new Response(kept.body, kept) : kept
  const fetched = await fetch(file)
  if (fetched.status === 200) event.waitUntil(keep(fetched.clone()))
  return fetched
}

/**
 * Players ask for clips and songs in parts. What is kept is always the whole. Every answer is one of our own making:
 * a player that gets some parts from us and others straight from the server takes them for two files, and stops.
 */
async function partFromDevice(event: FetchEvent, request: Request, range: string) {
  const kept = await keptFile(request.url)
  if (kept) return partOf(await kept.blob(), range)
  if (range !== 'bytes=0-' || arriving.has(request.url)) {
    if (!arriving.has(request.url)) event.waitUntil(keepClip(request.url, fetch(request.url)))
    const part = await fetch(request)
    return new Response(part.body, part)
  }
  const whole = await fetch(request.url)
  const size = Number(whole.headers.get('content-length'))
  if (whole.status !== 200 || !size) return whole
  event.waitUntil(keepClip(request.url, whole.clone()))
  const headers = new Headers(whole.headers)
  headers.set('content-range', `bytes 0-${size - 1}/${size}`)
  return new Response(whole.body, { status: 206, headers })
}

/** Clips and songs on their way to the device; players ask for more of them meanwhile. */
const arriving = new Set<string>()

async function keepClip(address: string, whole: Response | Promise<Response>) {
  arriving.add(address)
  try {
    await keep(await whole)
  } finally {
    arriving.delete(address)
  }
}

function partOf(whole: Blob, range: string) {
  const part = rangeOf(range, whole.size)
  const headers = { 'accept-ranges': 'bytes', 'content-type': whole.type }
  if (!part) return new Response(whole, { headers })
  if (part === 'beyond')
    return new Response(null, { status: 416, headers: { 'content-range': `bytes */${whole.size}` } })
  return new Response(whole.slice(part.start, part.end + 1, whole.type), {
    status: 206,
    headers: { ...headers, 'content-range': `bytes ${part.start}-${part.end}/${whole.size}` },
  })
}

const keptFile = (file: Request | string) => caches.match(file, { ignoreVary: true })

/** A device without room keeps nothing new. */
async function keep(file: Response) {
  if (file.status !== 200 || !(await hasRoom())) return
  const seen = await caches.open(SEEN)
  await seen.put(file.url, file).catch(() => {})
}

/**
 * Where Firefox has no room to spare, it keeps empty files, and forgets what changed last when it is closed. Chrome always
 * claims to have some.
 */
async function hasRoom() {
  const { quota = Infinity, usage = 0 } = (await navigator.storage?.estimate?.()) ?? {}
  return quota - usage > 1_000_000
}

const REMOTE = addressOf('remote/')

/** These have a store of their own, with a limit; the page looks there first. */
const isRemotePicture = (address: string) =>
  address.startsWith(REMOTE) && /\.(avif|gif|jpe?g|png|webp)$/i.test(address)

const picturesFolder = async () =>
  (await navigator.storage.getDirectory()).getDirectoryHandle(PICTURES_FOLDER)

/** Without a network, also for a page that lost patience with its store. */
async function keptPicture(address: string) {
  try {
    const folder = await picturesFolder()
    const file = decodeURI(address.slice(REMOTE.length))
    const picture = await (await folder.getFileHandle(fileNameOf(file))).getFile()
    return picture.size ? new Response(picture) : Response.error()
  } catch {
    return Response.error()
  }
}
