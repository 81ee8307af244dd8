import { cacheFileName, PICTURES_FOLDER } from '@/toolkit/pictures/cacheFiles'
import { rangeOf } from '../../../../scripts/range.mjs'

declare const self: ServiceWorkerGlobalScope

/** Inserted at build time by `release.ts`. */
declare const RELEASE: {
  /** The HTML of `index.html`, which names the scripts that the app starts with. */
  page: string
  /** The app's code and fonts, and the flag of India, the forms' default country. File names contain a content hash. */
  files: string[]
  /**
   * Static pages, pictures that belong to no single demo, and the logos on the catalogue's cards. Cached during
   * installation, even if the first visit doesn't request them.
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
const APP_CACHE = 'app'
/**
 * Cache of the files that aren't code, such as pictures and clips: those requested so far, and all those of every demo
 * that was opened. It has no size limit; the pages' own picture cache has one, `MAX_CACHE_BYTES`.
 */
const ASSET_CACHE = 'seen'

const urlOf = (file: string) => new URL(file, self.registration.scope).href
const PAGE_URL = urlOf('./')

self.addEventListener('install', (event) => event.waitUntil(installRelease()))

/**
 * Caches a new release completely, next to the old one. The cached page is replaced last: from then on the app starts
 * with the new release, while pages that are already open go on using the files of the old one.
 */
async function installRelease() {
  const appCache = await fetchMissing(APP_CACHE, release.files)
  await fetchMissing(ASSET_CACHE, release.catalogue)
  if (!(await hasDiskSpace())) throw new Error('The device has no room for this release')
  // Reserve disk space for the page with a placeholder. Otherwise the pictures updated below could use up the remaining
  // space, since Chrome doesn't report how much is left.
  const placeholder = urlOf('room')
  await appCache.delete(placeholder) // An interrupted update may have left its placeholder.
  await appCache.put(placeholder, new Response(release.page))
  await updateAssets()
  // Fails if the browser doesn't support the pages' own picture cache, or if no picture has been cached there yet.
  await dropOldPictures().catch(() => {})
  const newPage = await createPageResponse()
  // An earlier release may be activating right now, which can delete files cached above. Wait until it has finished,
  // then fetch the missing ones again.
  const { active } = self.registration
  if (active?.state === 'activating')
    await new Promise((resolve) => active.addEventListener('statechange', resolve, { once: true }))
  await fetchMissing(APP_CACHE, release.files)
  await repairCachedCode()
  await appCache.delete(placeholder)
  await replace(appCache, PAGE_URL, newPage)
}

/** Returns this release's page with the headers that the server sends for it, such as a content security policy. */
async function createPageResponse() {
  const { ok, status, headers: serverHeaders } = await fetch(PAGE_URL, { cache: 'no-store' })
  if (!ok) throw new Error(`The server answers ${status} for the page`)
  const headers = new Headers(serverHeaders)
  headers.set('content-type', 'text/html; charset=utf-8')
  // These headers describe the body that the server sent, not `release.page`.
  for (const name of ['content-encoding', 'content-length', 'etag', 'vary']) headers.delete(name)
  return new Response(release.page, { headers })
}

async function fetchMissing(name: string, files: string[]) {
  const cache = await caches.open(name)
  const cachedUrls = new Set((await cache.keys()).map((request) => request.url))
  await cache.addAll(files.map(urlOf).filter((url) => !cachedUrls.has(url)))
  return cache
}

/**
 * Replaces scripts and style sheets that were cached as HTML. Many servers return the app's page for a missing file,
 * such as while a release is being uploaded, and the browser's HTTP cache may keep that response. Used as a script, it
 * would break the app for good.
 */
async function repairCachedCode() {
  const appCache = await caches.open(APP_CACHE)
  const isHtml = async (url: string) =>
    (await findCached(url))?.headers.get('content-type')?.startsWith('text/html')
  // Check only scripts and style sheets: some servers send fonts and other files of unknown type as `text/html`, too.
  for (const url of release.files.filter((file) => /\.(css|js)$/.test(file)).map(urlOf)) {
    if (!(await isHtml(url))) continue
    await appCache.add(new Request(url, { cache: 'reload' }))
    if (await isHtml(url)) throw new Error(`The server has no ${url} yet`)
  }
}

/** Updates the cached files that have changed. If the disk is full, the old version stays in the cache. */
async function updateAssets() {
  const assetCache = await caches.open(ASSET_CACHE)
  const digests = new Map(Object.entries(release.others).map(([file, digest]) => [urlOf(file), digest]))
  // Update one file at a time: a parallel update could use up the space that `replace` needs to restore an old file.
  for (const { url } of await assetCache.keys()) {
    const cached = await findCached(url)
    const digest = digests.get(url)
    if ((await digestOf(cached)) === digest || !(await hasDiskSpace())) continue
    // If the release has no digest of this file, only the server can tell whether it has changed.
    const etag = !digest && cached?.headers.get('etag')
    const response = await fetch(url, { cache: 'no-store', headers: etag ? { 'if-none-match': etag } : {} })
    if (response.status === 404) await assetCache.delete(url)
    if (!response.ok) continue
    // Download the whole file first: if the connection is lost, this throws and the installation fails. If `replace`
    // fails after that, the disk is full.
    await response.clone().blob()
    await replace(assetCache, url, response).catch(() => {})
  }
}

/**
 * Replaces a cached file. If the new file doesn't fit on the disk, Chrome deletes the old one, too. Its space is then
 * free, so the old file is restored before the error is thrown.
 */
async function replace(cache: Cache, url: string, file: Response) {
  const old = await cache.match(url, { ignoreVary: true })
  const content = await contentOf(old)
  await cache.put(url, file).catch(async (error) => {
    if (old) await cache.put(url, new Response(content, old))
    throw error
  })
}

/**
 * Deletes outdated pictures from the pages' own picture cache, since pages look there first and would go on showing the
 * old versions. Each picture is deleted once this worker has cached the new version.
 */
async function dropOldPictures() {
  const folder = await picturesFolder()
  for await (const name of folder.keys()) {
    const file = `remote/${decodeURIComponent(name)}`
    const digest = release.others[file]
    const picture = await (await folder.getFileHandle(name)).getFile()
    if (!digest || (await digestOf(picture)) === digest) continue
    const url = urlOf(file)
    await precache(url, 'no-store')
    // `removeEntry` fails if a page is writing the file at this moment.
    if (await findCached(url)) await folder.removeEntry(name).catch(() => {})
  }
}

/** Returns the content of a file, or an empty buffer if there is no file or it can't be read any more. */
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
  const appCache = await caches.open(APP_CACHE)
  const releaseUrls = new Set([PAGE_URL, ...release.files.map(urlOf)])
  const { installing, waiting } = self.registration
  if (!installing && !waiting)
    for (const { url } of await appCache.keys())
      if (isInScope(url) && !releaseUrls.has(url)) await appCache.delete(url)
  await self.clients.claim()
}

/**
 * Caches the files named in a page's message: the pictures of the open demo (`opened` is their folder), and on the very
 * first visit all files that the page had loaded before this worker could intercept its requests (`loaded`).
 */
self.addEventListener('message', (event) => {
  const { loaded = [], opened: pictureFolder }: { loaded?: string[]; opened?: string } = event.data
  const pictures = Object.keys(release.others).filter((file) => file.split('/').includes(pictureFolder ?? ''))
  event.waitUntil(precacheAll([...loaded.filter(isInScope), ...pictures.map(urlOf)]))
})

/** Caches three files at a time. More would delay what the page itself requests next. */
async function precacheAll(urls: string[]) {
  const queue = urls.values()
  const cacheNext = async () => {
    for (const url of queue) await precache(url)
  }
  await Promise.all([cacheNext(), cacheNext(), cacheNext()])
}

/** Fetches and caches a file with low priority, since no page is waiting for it. */
async function precache(url: string, cache: RequestCache = 'default') {
  if ((await findCached(url)) || !(await hasDiskSpace())) return
  const response = await fetch(url, { priority: 'low', cache }).catch(() => undefined)
  if (response) await cacheResponse(response)
}

self.addEventListener('fetch', (event) => {
  const { request } = event
  if (request.method !== 'GET' || request.cache === 'no-store' || !isInScope(request.url)) return
  event.respondWith(respond(event, request))
})

const isInScope = (url: string) => url.startsWith(self.registration.scope)

async function respond(event: FetchEvent, request: Request): Promise<Response> {
  const url = request.url.replace(/[?#].*/, '')
  if (request.mode === 'navigate' && (url === PAGE_URL || url === urlOf('index.html'))) {
    const page = await caches.match(PAGE_URL)
    // On a full disk, Firefox may have cached an empty page. Serve the worker's own copy instead.
    return page ? new Response((await page.text().catch(() => '')) || release.page, page) : fetch(request)
  }
  if (isRemotePicture(url))
    return (await findCached(url)) ?? fetch(request).catch(() => readPictureCache(url))
  const range = request.headers.get('range')
  return range ? cacheFirstRange(event, request, range) : cacheFirst(event, request)
}

/** Returns the cached file without asking the server, else fetches and caches it. */
async function cacheFirst(event: ExtendableEvent, request: Request) {
  const cached = await findCached(request)
  // If the server redirects `buy.html` to `buy`, the cached response is marked as `redirected`, and browsers refuse to
  // open it as a page. A new response has no such mark.
  if (cached) return cached.redirected ? new Response(cached.body, cached) : cached
  const response = await fetch(request)
  if (response.status === 200) event.waitUntil(cacheResponse(response.clone()))
  return response
}

/**
 * Returns a byte range of a clip or song, as media players request it. Only whole files are cached. Ranges from the
 * server are copied to new responses: a player that receives some ranges from this worker and others directly from the
 * server takes them for two different files, and stops.
 */
async function cacheFirstRange(event: FetchEvent, request: Request, range: string) {
  const cached = await findCached(request.url)
  if (cached) return createRangeResponse(await cached.blob(), range)
  if (range !== 'bytes=0-' || pendingClips.has(request.url)) {
    if (!pendingClips.has(request.url)) event.waitUntil(cacheClip(request.url, fetch(request.url)))
    const part = await fetch(request)
    return new Response(part.body, part)
  }
  const response = await fetch(request.url)
  const size = Number(response.headers.get('content-length'))
  if (response.status !== 200 || !size) return response
  event.waitUntil(cacheClip(request.url, response.clone()))
  const headers = new Headers(response.headers)
  headers.set('content-range', `bytes 0-${size - 1}/${size}`)
  return new Response(response.body, { status: 206, headers })
}

/** URLs of clips and songs that are being cached, so that further range requests don't start a second download. */
const pendingClips = new Set<string>()

async function cacheClip(url: string, response: Response | Promise<Response>) {
  pendingClips.add(url)
  try {
    await cacheResponse(await response)
  } finally {
    pendingClips.delete(url)
  }
}

function createRangeResponse(file: Blob, range: string) {
  const part = rangeOf(range, file.size)
  const headers = { 'accept-ranges': 'bytes', 'content-type': file.type }
  if (!part) return new Response(file, { headers })
  if (part === 'beyond')
    return new Response(null, { status: 416, headers: { 'content-range': `bytes */${file.size}` } })
  return new Response(file.slice(part.start, part.end + 1, file.type), {
    status: 206,
    headers: { ...headers, 'content-range': `bytes ${part.start}-${part.end}/${file.size}` },
  })
}

const findCached = (file: Request | string) => caches.match(file, { ignoreVary: true })

/** Caches a file, unless the disk is full. */
async function cacheResponse(response: Response) {
  if (response.status !== 200 || !(await hasDiskSpace())) return
  const assetCache = await caches.open(ASSET_CACHE)
  await assetCache.put(response.url, response).catch(() => {})
}

/**
 * Returns whether more than 1 MB of disk space is left. On a full disk, Firefox caches empty files, and loses the
 * latest changes to its caches when it is closed. Chrome reports free space even on a full disk, but needs no check:
 * there, caching a file just fails.
 */
async function hasDiskSpace() {
  const { quota = Infinity, usage = 0 } = (await navigator.storage?.estimate?.()) ?? {}
  return quota - usage > 1_000_000
}

const REMOTE_URL = urlOf('remote/')

/**
 * Remote pictures are not cached here when they are requested, only by `precache`: pages save them in a picture cache
 * of their own, which has a size limit, and look there first.
 */
const isRemotePicture = (url: string) =>
  url.startsWith(REMOTE_URL) && /\.(avif|gif|jpe?g|png|webp)$/i.test(url)

const picturesFolder = async () =>
  (await navigator.storage.getDirectory()).getDirectoryHandle(PICTURES_FOLDER)

/**
 * Returns a picture from the pages' own picture cache after its request has failed. Pages look there first, but request
 * a cached picture anyway if reading it takes too long.
 */
async function readPictureCache(url: string) {
  try {
    const folder = await picturesFolder()
    const file = decodeURI(url.slice(REMOTE_URL.length))
    const picture = await (await folder.getFileHandle(cacheFileName(file))).getFile()
    return picture.size ? new Response(picture) : Response.error()
  } catch {
    return Response.error()
  }
}
