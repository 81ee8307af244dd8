import { createHash } from 'node:crypto'
import { readdirSync, readFileSync, statSync } from 'node:fs'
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
        define: { RELEASE: JSON.stringify(releaseIn(folder, config.build.assetsDir)) },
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

function releaseIn(folder: string, built: string) {
  const all = readdirSync(folder, { recursive: true, withFileTypes: true })
    .filter((entry) => entry.isFile())
    .map((entry) =>
      join(entry.parentPath, entry.name)
        .slice(folder.length + 1)
        .replaceAll(sep, '/'),
    )
    .sort()
  const isBuilt = (file: string) => file.startsWith(`${built}/`)
  const ofDemos = all.filter((file) => /^(assets|remote)\//.test(file) && !inNoDemo.test(file))
  const pictures = createHash('sha256')
  for (const file of all)
    if (!isBuilt(file) && file !== 'index.html')
      pictures.update(file).update(readFileSync(join(folder, file)))
  return {
    page: readFileSync(join(folder, 'index.html'), 'utf8'),
    // Of the flags, that of India: all forms begin with it.
    files: all.filter((file) => isBuilt(file) && /\.(css|js|wasm|woff2?)$|\/in-[^/]+\.svg$/.test(file)),
    catalogue: all.filter((file) => inNoDemo.test(file) || fullApps.some((app) => app.imageUrl === file)),
    demos: Object.fromEntries(ofDemos.map((file) => [file, statSync(join(folder, file)).size])),
    pictures: pictures.digest('base64url').slice(0, 12),
  }
}
