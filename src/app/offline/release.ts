import { createHash } from 'node:crypto'
import { readdirSync, readFileSync } from 'node:fs'
import { join, resolve, sep } from 'node:path'
import { fileURLToPath } from 'node:url'
import { build, type Plugin, type ResolvedConfig } from 'vite'
import { fullApps } from '../../ui/screens/home/catalogue.ts'

/** Builds the service worker that caches the app. It is built last, since it contains a list of all files. */
export function offline(): Plugin {
  let config: ResolvedConfig
  return {
    name: 'offline',
    apply: 'build',
    configResolved(resolved) {
      config = resolved
    },
    async writeBundle() {
      const folder = resolve(config.root, config.build.outDir)
      await build({
        configFile: false,
        publicDir: false,
        logLevel: 'warn',
        resolve: { alias: config.resolve.alias },
        define: { RELEASE: JSON.stringify(releaseIn(folder, config)) },
        build: {
          target: config.build.target,
          outDir: folder,
          emptyOutDir: false,
          rolldownOptions: {
            input: fileURLToPath(new URL('./worker/worker.ts', import.meta.url)),
            output: { format: 'iife', entryFileNames: 'sw.js' },
          },
        },
      })
    },
  }
}

/** Matches static pages, and pictures that belong to no single demo: the catalogue's, and those of several demos. */
const SHARED_FILE = /^(pages|assets\/(images|images\/emoji|lottieAnimations))\/[^/]+$/

function releaseIn(folder: string, { build: { assetsDir }, env }: ResolvedConfig) {
  const allFiles = readdirSync(folder, { recursive: true, withFileTypes: true })
    .filter((entry) => entry.isFile())
    .map((entry) =>
      join(entry.parentPath, entry.name)
        .slice(folder.length + 1)
        .replaceAll(sep, '/'),
    )
    .sort()
  // Of the flags, only India's is cached together with the code, since all forms preselect it.
  const isCode = (file: string) =>
    file.startsWith(`${assetsDir}/`) && /\.(css|js|wasm|woff2?)$|\/in-[^/]+\.svg$/.test(file)
  // If another server provides the remote pictures, their digests are unknown at build time.
  const isOnOtherServer = (file: string) => !!env.VITE_REMOTE_ADDRESS && file.startsWith('remote/')
  const others = allFiles.filter((file) => !isCode(file) && !isOnOtherServer(file) && file !== 'index.html')
  return {
    page: readFileSync(join(folder, 'index.html'), 'utf8'),
    files: allFiles.filter(isCode),
    catalogue: allFiles.filter(
      (file) => SHARED_FILE.test(file) || fullApps.some((app) => app.imageUrl === file),
    ),
    others: Object.fromEntries(others.map((file) => [file, digestOf(join(folder, file))])),
  }
}

/**
 * Returns a digest of four characters, enough to tell two versions of a file apart. The worker computes the same one
 * for cached files.
 */
const digestOf = (path: string) =>
  createHash('sha256').update(readFileSync(path)).digest('base64').slice(0, 4)
