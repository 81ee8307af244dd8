import { fileURLToPath } from 'node:url'
import tailwindcss from '@tailwindcss/vite'
import icons from 'unplugin-icons/vite'
import type { Plugin } from 'vite'
import { defineConfig } from 'vitest/config'
import packageFile from './package.json' with { type: 'json' }
import { contentPolicy } from './src/app/contentPolicy.ts'
import { firstScreen } from './src/app/firstScreen/plugin.ts'
import { licenses } from './src/app/licenses/plugin.ts'
import { offline } from './src/app/offline/release.ts'

/** A demo opens with a handful of files, not thirty: what several share comes in two, next to what the app starts with. */
const codeSplitting = {
  groups: [
    { name: 'start', tags: ['$initial' as const], priority: 1 },
    { name: 'icons', test: /~icons/, minShareCount: 2 },
    { name: 'shared', test: /src[\\/]toolkit/, minShareCount: 3, maxModuleSize: 12_000 },
  ],
}

/** What the app starts with runs at once: browsers that know this line compile it while it still arrives. */
const compiledAhead: Plugin = {
  name: 'compiled-ahead',
  generateBundle: {
    order: 'post',
    handler(_, files) {
      for (const file of Object.values(files))
        if (file.type === 'chunk' && file.isEntry) file.code = `//# allFunctionsCalledOnLoad\n${file.code}`
    },
  },
}

const jsx = { runtime: 'automatic' as const, importSource: 'preact' }

/** How long each plugin took is nothing to warn the user of `npm start` of. */
const checks = { bundlerTimings: false }

export default defineConfig(({ mode }) => ({
  // The app also works in a folder of a server.
  base: './',
  plugins: [
    tailwindcss(),
    glyphs(),
    mode !== 'toolkit' && [compiledAhead, firstScreen([glyphs()]), licenses(), offline()],
    contentPolicy(),
  ],
  resolve: { alias: { '@': fileURLToPath(new URL('./src', import.meta.url)) } },
  oxc: { jsx },
  optimizeDeps: {
    entries: ['index.html', 'toolkit.html', 'screens.html'],
    rolldownOptions: { transform: { jsx } },
  },
  // The picture factory's packages hold more files than a system watches.
  server: { watch: { ignored: ['**/tools/**'] } },
  build: {
    // For older ones `:dir(rtl)` would be rewritten to a list of languages, and no arrow would turn.
    target: packageFile.browserslist.map((browser) => browser.replace(' >= ', '')),
    assetsDir: 'app',
    modulePreload: { polyfill: false },
    // The map is this large, and comes only with the screen that shows it.
    chunkSizeWarningLimit: 1200,
    // `--mode toolkit` builds the toolkit's bare pages and the way into single screens, for walks; they never ship.
    // With the names that the code has, a walk can tell who has left a timer behind.
    ...(mode === 'toolkit' && { outDir: 'dist-toolkit', minify: false }),
    rolldownOptions: {
      checks,
      ...(mode === 'toolkit' ? { input: ['toolkit.html', 'screens.html'] } : { output: { codeSplitting } }),
    },
  },
  worker: { rolldownOptions: { checks } },
  test: { include: ['src/**/*.test.ts', 'tools/**/*.test.ts', 'scripts/**/*.test.mjs'] },
}))

const glyphs = () => icons({ compiler: { compiler: iconModule, extension: 'js' } }) as Plugin

/** An icon's SVG as a component; only the icons in use reach the app. */
function iconModule(svg: string) {
  const [, viewBox, body] = svg.match(/viewBox="([^"]+)"[^>]*>(.*)<\/svg>/s) ?? []
  return `import { icon } from '@/toolkit/pictures/icon'
export default icon(${JSON.stringify(viewBox)}, ${JSON.stringify(body)})`
}
