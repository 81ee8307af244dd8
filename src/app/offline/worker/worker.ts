import { cacheFileName, PICTURES_FOLDER } from '@/toolkit/pictures/cacheFiles'
import { rangeOf } from '../../../../scripts/range.mjs'

declare const self: ServiceWorkerGlobalScope

/** Inserted at build time by `release.ts`. */
declare const RELEASE: {
  /** The HTML of `index.html`, which names the scripts that the app starts with. */
  page: string
  /** The app's code: scripts, style sheets, fonts and one flag. All file names contain a content hash. */
  files: string[]
  /**
   * Static pages, pictures of no single demo, and the logos on the catalogue's cards. Cached on installation, whether
   * the first visit requests them or not.
   */
  catalogue: string[]
  /** All files except the page and `files`, with a digest of each: pictures, clips, songs, static pages. */
  others: Record<string, string>
}
const release = RELEASE

/**
 * Cache of the app's code: the files of every release that an open page may still use, and the page of the newest
 * release that is cached completely.
 */
const APP = 'app'
/** Cache of all other files: those that were requested so far, and those cached ahead. */
const SEEN = 'seen'

const addressOf = (file: string) => new URL(file, self.registration.scope).href
const PAGE = addressOf('./')

self.addEventListener('install', (event) => event.waitUntil(prepare()))

/**
 * Caches a new release completely, next to the old one. The cached page is replaced last: from then on the app starts
 * with the new release, while pages that are already open go on using the files of the old one.
 */
async function prepare() {
  const app = await fetchMissing(APP, release.files)
  await fetchMissing(SEEN, release.catalogue)
  if (!(await hasRoom())) throw new Error('The device has no room for this release')
  // Reserve disk space for the page with a placeholder. Otherwise the changed pictures could use up the rest, since
  // Chrome doesn't report how much is left.
  const room = addressOf('room')
  await app.delete(room) // An interrupted update may have left its placeholder.
  await app.put(room, new Response(release.page))
  await renewSeen()
  // Fails if the browser doesn't support the pages' picture store, or if no picture has been stored yet.
  await dropOldPictures().catch(() => {})
  const next = await page()
  // An earlier release may be activating right now, which can delete files cached above. Wait until it has finished,
  // then fetch the missing ones again.
  const { active } = self.registration
  if (active?.state === 'activating')
    await new Promise((settled) => active.addEventListener('statechange', settled, { once: true }))
  await fetchMissing(APP, release.files)
  await refusePages()
  await app.delete(room)
  await replace(app, PAGE, next)
}

/** Returns this release's page with the headers that the server sends for it, such as a content security policy. */
async function page() {
  const { ok, status, headers: served } = await fetch(PAGE, { cache: 'no-store' })
  if (!ok) throw new Error(`The server answers ${status} for the page`)
  const headers = new Headers(served)
  headers.set('content-type', 'text/html; charset=utf-8')
  // These headers describe the body that the server sent, not `release.page`.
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
 * Replaces scripts and style sheets that were cached as HTML. Many servers return the app's page for a missing file,
 * such as while a release is being uploaded, and the browser's HTTP cache may keep that response. Used as a script, it
 * would break the app for good.
 */
async function refusePages() {
  const app = await caches.open(APP)
  const isPage = async (address: string) =>
    (await keptFile(address))?.headers.get('content-type')?.startsWith('text/html')
  // Only these two types: some servers also send fonts and other files of unknown type as `text/html`.
  for (const address of release.files.filter((file) => /\.(css|js)$/.test(file)).map(addressOf)) {
    if (!(await isPage(address))) continue
    await app.add(new Request(address, { cache: 'reload' }))
    if (await isPage(address)) throw new Error(`The server has no ${address} yet`)
  }
}

/** Updates the cached files that have changed. If the disk is full, the old version stays in the cache. */
async function renewSeen() {
  const seen = await caches.open(SEEN)
  const digests = new Map(Object.entries(release.others).map(([file, digest]) => [addressOf(file), digest]))
  // One at a time: a parallel update could take the disk space that an old file needs to be put back.
  for (const { url } of await seen.keys()) {
    const kept = await keptFile(url)
    const digest = digests.get(url)
    if ((await digestOf(kept)) === digest || !(await hasRoom())) continue
    // If the release has no digest of this file, only the server can tell whether it has changed.
    const tag = !digest && kept?.headers.get('etag')
    const answer = await fetch(url, { cache: 'no-store', headers: tag ? { 'if-none-match': tag } : {} })
    if (answer.status === 404) await seen.delete(url)
    if (!answer.ok) continue
    // A lost connection throws here, which ends the installation. If `replace` fails after that, the disk is full.
    await answer.clone().blob()
    await replace(seen, url, answer).catch(() => {})
  }
}

/**
 * Replaces a cached file. If the new one doesn't fit on the disk, Chrome also deletes the old one. The old file is then
 * put back, since its space is still free, and the error is thrown.
 */
async function replace(cache: Cache, address: string, file: Response) {
  const old = await cache.match(address, { ignoreVary: true })
  const content = await contentOf(old)
  await cache.put(address, file).catch(async (error) => {
    if (old) await cache.put(address, new Response(content, old))
    throw error
  })
}

/**
 * Deletes changed pictures from the pages' own store, since pages look there first and would go on showing the old
 * versions. Each is deleted once its new version is cached.
 */
async function dropOldPictures() {
  const folder = await picturesFolder()
  for await (const name of folder.keys()) {
    const file = `remote/${decodeURIComponent(name)}`
    const digest = release.others[file]
    const picture = await (await folder.getFileHandle(name)).getFile()
    if (!digest || (await digestOf(picture)) === digest) continue
    const address = addressOf(file)
    await keepAhead(address, 'no-store')
    // `removeEntry` fails if a page is writing the file at this moment.
    if (await keptFile(address)) await folder.removeEntry(name).catch(() => {})
  }
}

/** Returns the content of a file. One that can't be read any more counts as empty. */
const contentOf = async (file?: Response | Blob) =>
  (await file?.arrayBuffer().catch(() => undefined)) ?? new ArrayBuffer()

/** Returns the same digest as `digestOf` in `release.ts`. */
async function digestOf(file?: Response | Blob) {
  const digest = await crypto.subtle.digest('SHA-256', await contentOf(file))
  return btoa(String.fromCharCode(...new Uint8Array(digest, 0, 3)))
}

self.addEventListener('activate', (event) => event.waitUntil(takeOver()))

/**
 * Deletes the code of older releases, which no open page uses any more. If a newer release is already installing or
 * waiting, nothing is deleted yet: that release deletes the old code when it activates.
 */
async function takeOver() {
  const app = await caches.open(APP)
  const own = new Set([PAGE, ...release.files.map(addressOf)])
  const { installing, waiting } = self.registration
  if (!installing && !waiting)
    for (const { url } of await app.keys()) if (isOurs(url) && !own.has(url)) await app.delete(url)
  await self.clients.claim()
}

/**
 * Caches what a page asks for: the pictures of the open demo (`opened` is their folder), and on the very first visit
 * all files that the page had loaded before this worker could intercept its requests (`loaded`).
 */
self.addEventListener('message', (event) => {
  const { loaded = [], opened }: { loaded?: string[]; opened?: string } = event.data
  const pictures = Object.keys(release.others).filter((file) => file.split('/').includes(opened ?? ''))
  event.waitUntil(keepAllAhead([...loaded.filter(isOurs), ...pictures.map(addressOf)]))
})

/** Caches three files at a time. More would delay what the page itself requests next. */
async function keepAllAhead(addresses: string[]) {
  const waiting = addresses.values()
  const keepNext = async () => {
    for (const address of waiting) await keepAhead(address)
  }
  await Promise.all([keepNext(), keepNext(), keepNext()])
}

/** Caches a file that no page is waiting for. */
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
    // On a full disk, Firefox may have cached an empty page. Serve the worker's own copy instead.
    return page ? new Response((await page.text().catch(() => '')) || release.page, page) : fetch(request)
  }
  if (isRemotePicture(address))
    return (await keptFile(address)) ?? fetch(request).catch(() => keptPicture(address))
  const range = request.headers.get('range')
  return range ? partFromDevice(event, request, range) : fromDevice(event, request)
}

/** Returns the cached file without asking the server, else fetches and caches it. */
async function fromDevice(event: ExtendableEvent, file: Request) {
  const kept = await keptFile(file)
  // If the server redirects `buy.html` to `buy`, the cached response is marked as `redirected`, and browsers refuse to
  // open it as a page. A new response has no such mark.
  if (kept) return kept.redirected ? new Response(kept.body, kept) : kept
  const fetched = await fetch(file)
  if (fetched.status === 200) event.waitUntil(keep(fetched.clone()))
  return fetched
}

/**
 * Returns a byte range of a clip or song, as media players request it. Only whole files are cached. The server's
 * responses are rebuilt here, too: a player that gets some ranges from this worker and others directly from the server
 * takes them for two different files, and stops.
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

/** URLs of the clips and songs that are being cached. Players request more ranges of them in the meantime. */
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

/** Caches a file, unless the disk is full. */
async function keep(file: Response) {
  if (file.status !== 200 || !(await hasRoom())) return
  const seen = await caches.open(SEEN)
  await seen.put(file.url, file).catch(() => {})
}

/**
 * Returns whether more than 1 MB of disk space is left. On a full disk, Firefox caches empty files, and loses the
 * latest changes when it is closed. Chrome always reports free space.
 */
async function hasRoom() {
  const { quota = Infinity, usage = 0 } = (await navigator.storage?.estimate?.()) ?? {}
  return quota - usage > 1_000_000
}

const REMOTE = addressOf('remote/')

/**
 * Remote pictures are not cached on request: pages keep them in a store of their own, which has a size limit, and look
 * there first.
 */
const isRemotePicture = (address: string) =>
  address.startsWith(REMOTE) && /\.(avif|gif|jpe?g|png|webp)$/i.test(address)

const picturesFolder = async () =>
  (await navigator.storage.getDirectory()).getDirectoryHandle(PICTURES_FOLDER)

/**
 * Reads a picture from the pages' own store when its request fails. If that store is slow, pages request even pictures
 * that are in it.
 */
async function keptPicture(address: string) {
  try {
    const folder = await picturesFolder()
    const file = decodeURI(address.slice(REMOTE.length))
    const picture = await (await folder.getFileHandle(cacheFileName(file))).getFile()
    return picture.size ? new Response(picture) : Response.error()
  } catch {
    return Response.error()
  }
}
