import { createHash } from 'node:crypto'
import { readdirSync, readFileSync } from 'node:fs'
import { join, resolve, sep } from 'node:path'
import { fileURLToPath } from 'node:url'
import { build, type Plugin, type ResolvedConfig } from 'vite'
import { fullApps } from '../../ui/screens/home/catalogue.ts'

/** Builds the worker that keeps the app on the device, once it is known what the release consists of. */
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

/** Plain pages, and pictures that are no demo's own: the catalogue's, and those that several demos show. */
const inNoDemo = /^(pages|assets\/(images|images\/emoji|lottieAnimations))\/[^/]+$/

function releaseIn(folder: string, { build: { assetsDir }, env }: ResolvedConfig) {
  const all = readdirSync(folder, { recursive: true, withFileTypes: true })
    .filter((entry) => entry.isFile())
    .map((entry) =>
      join(entry.parentPath, entry.name)
        .slice(folder.length + 1)
        .replaceAll(sep, '/'),
    )
    .sort()
  // Of the flags, that of India: all forms begin with it.
  const isCode = (file: string) =>
    file.startsWith(`${assetsDir}/`) && /\.(css|js|wasm|woff2?)$|\/in-[^/]+\.svg$/.test(file)
  // Of another server's pictures nothing is known here.
  const isElsewhere = (file: string) => !!env.VITE_REMOTE_ADDRESS && file.startsWith('remote/')
  const others = all.filter((file) => !isCode(file) && !isElsewhere(file) && file !== 'index.html')
  return {
    page: readFileSync(join(folder, 'index.html'), 'utf8'),
    files: all.filter(isCode),
    catalogue: all.filter((file) => inNoDemo.test(file) || fullApps.some((app) => app.imageUrl === file)),
    others: Object.fromEntries(others.map((file) => [file, digestOf(join(folder, file))])),
  }
}

/** Four letters tell two versions of a file apart. The worker makes the same from what the device has. */
const digestOf = (path: string) =>
  createHash('sha256').update(readFileSync(path)).digest('base64').slice(0, 4)
