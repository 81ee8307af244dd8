// Serves the built app: `node scripts/serve.mjs [folder]`. The environment variable PORT sets the first port to try.
import { createReadStream, statSync } from 'node:fs'
import { readFile } from 'node:fs/promises'
import { createServer } from 'node:http'
import { networkInterfaces } from 'node:os'
import { extname, join, resolve, sep } from 'node:path'
import { fileURLToPath } from 'node:url'
import { promisify } from 'node:util'
import { brotliCompress, constants, gzip } from 'node:zlib'
import { rangeOf } from './range.mjs'

const types = {
  '.css': 'text/css; charset=utf-8',
  '.gif': 'image/gif',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpeg': 'image/jpeg',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json',
  '.m4a': 'audio/mp4',
  '.md': 'text/markdown; charset=utf-8',
  '.mp3': 'audio/mpeg',
  '.mp4': 'video/mp4',
  '.ogg': 'audio/ogg',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.txt': 'text/plain; charset=utf-8',
  '.wasm': 'application/wasm',
  '.wav': 'audio/wav',
  '.webm': 'video/webm',
  '.webmanifest': 'application/manifest+json',
  '.webp': 'image/webp',
  '.woff': 'font/woff',
  '.woff2': 'font/woff2',
}
const compressible = /^(text|application\/(json|manifest|wasm)|image\/svg|font\/ttf)/

/** The files in this folder never change, since their names contain a content hash. */
const immutable = /^\/app\//

const root = resolve(process.argv[2] ?? fileURLToPath(new URL('../dist', import.meta.url)))
const firstPort = Number(process.env.PORT || 8080)

const server = createServer((request, response) => {
  respond(request, response).catch((error) => {
    console.error(error)
    if (!response.headersSent) response.writeHead(500)
    response.end()
  })
})

async function respond(request, response) {
  if (request.method !== 'GET' && request.method !== 'HEAD')
    return response.writeHead(405, { allow: 'GET, HEAD' }).end()
  const path = pathOf(request.url)
  const file = path && findFile(path)
  if (!file) {
    response.writeHead(404, { 'content-type': 'text/plain; charset=utf-8', 'cache-control': 'no-cache' })
    return response.end('There is no such file here.\n')
  }

  const type = types[extname(file.name).toLowerCase()] ?? 'application/octet-stream'
  const hasChanged = request.headers['if-range'] && request.headers['if-range'] !== `"${file.tag}"`
  const range = hasChanged ? undefined : rangeOf(request.headers.range, file.size)
  const encoding = !range && compressible.test(type) && encodingFor(request.headers['accept-encoding'])
  const etag = encoding ? `"${file.tag}-${encoding}"` : `"${file.tag}"`
  const headers = {
    'content-type': type,
    'cache-control': immutable.test(path) ? 'public, max-age=31536000, immutable' : 'no-cache',
    etag,
    'x-content-type-options': 'nosniff',
    ...(compressible.test(type) ? { vary: 'accept-encoding' } : { 'accept-ranges': 'bytes' }),
  }
  if (request.headers['if-none-match']?.includes(etag)) return response.writeHead(304, headers).end()
  if (range === 'beyond')
    return response.writeHead(416, { ...headers, 'content-range': `bytes */${file.size}` }).end()

  if (encoding) {
    const body = await compress(file, encoding)
    response.writeHead(200, { ...headers, 'content-encoding': encoding, 'content-length': body.length })
    return response.end(request.method === 'HEAD' ? undefined : body)
  }
  const { start, end } = range ?? { start: 0, end: file.size - 1 }
  response.writeHead(range ? 206 : 200, {
    ...headers,
    'content-length': end - start + 1,
    ...(range && { 'content-range': `bytes ${start}-${end}/${file.size}` }),
  })
  if (request.method === 'HEAD' || !file.size) return response.end()
  const body = createReadStream(file.name, { start, end })
  response.on('close', () => body.destroy())
  body.on('error', () => response.destroy())
  body.pipe(response)
}

/** Returns the decoded path of a URL, or `undefined` if the URL is invalid. */
function pathOf(url) {
  try {
    const path = decodeURIComponent(new URL(url, 'http://localhost').pathname)
    return path.includes('\0') ? undefined : path
  } catch {
    return undefined
  }
}

function findFile(path) {
  const name = join(root, path.endsWith('/') ? `${path}index.html` : path)
  if (!name.startsWith(root + sep)) return undefined
  const stats = statSync(name, { throwIfNoEntry: false })
  if (!stats?.isFile()) return undefined
  return {
    name,
    size: stats.size,
    tag: `${stats.size.toString(36)}-${Math.round(stats.mtimeMs).toString(36)}`,
  }
}

function encodingFor(accepted = '') {
  return ['br', 'gzip'].find((encoding) =>
    new RegExp(`\\b${encoding}\\b(?!;q=0(\\.0*)?(,|$))`).test(accepted),
  )
}

const compressed = new Map()

/** Returns the compressed file. It is compressed only once, then cached until it changes. */
function compress(file, encoding) {
  const key = `${encoding} ${file.name}`
  if (compressed.get(key)?.tag !== file.tag) {
    const body = readFile(file.name).then((content) =>
      encoding === 'br'
        ? promisify(brotliCompress)(content, { params: { [constants.BROTLI_PARAM_QUALITY]: 6 } })
        : promisify(gzip)(content, { level: 9 }),
    )
    compressed.set(key, { tag: file.tag, body })
  }
  return compressed.get(key).body
}

let port = firstPort
server.on('error', (error) => {
  if (error.code !== 'EADDRINUSE' || port >= firstPort + 50) throw error
  port += 1
  server.listen(port)
})
server.on('listening', () => {
  const { port } = server.address()
  console.log(`The app is served at http://localhost:${port}/`)
  const networks = Object.values(networkInterfaces()).flat()
  const phone = networks.find((network) => network.family === 'IPv4' && !network.internal)
  if (phone) console.log(`A phone in the same network finds it at http://${phone.address}:${port}/`)
})
server.listen(port)
