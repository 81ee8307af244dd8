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

/**
 * Bundles the modules that several demos share into two chunks, next to the one that the app starts with. A demo then
 * loads a handful of files instead of thirty.
 */
const codeSplitting = {
  groups: [
    { name: 'start', tags: ['$initial' as const], priority: 1 },
    { name: 'icons', test: /~icons/, minShareCount: 2 },
    { name: 'shared', test: /src[\\/]toolkit/, minShareCount: 3, maxModuleSize: 12_000 },
  ],
}

/**
 * Adds a magic comment to the entry script. Browsers that support it compile all functions while the script is still
 * loading, which pays off here, since most of them run at startup.
 */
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

/** Turns off the warning about the time that each plugin took, which is of no use to users of `npm start`. */
const checks = { bundlerTimings: false }

export default defineConfig(({ mode }) => ({
  // Relative URLs, so that the app also works in a subfolder of a server.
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
  // The packages in `tools` have more files than the system can watch.
  server: { watch: { ignored: ['**/tools/**'] } },
  build: {
    // For older browsers, `:dir(rtl)` would be compiled to a list of languages, and arrows would not be mirrored in
    // right-to-left layouts.
    target: packageFile.browserslist.map((browser) => browser.replace(' >= ', '')),
    assetsDir: 'app',
    modulePreload: { polyfill: false },
    // The map library is this large. It loads only with the screen that shows a map.
    chunkSizeWarningLimit: 1200,
    // `--mode toolkit` builds pages for end-to-end tests only: the toolkit's components, and single screens of the
    // demos. They aren't minified, so that a test can name the function that left a timer running.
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

/** Compiles an icon's SVG to a component. Only icons that are imported become part of the app. */
function iconModule(svg: string) {
  const [, viewBox, body] = svg.match(/viewBox="([^"]+)"[^>]*>(.*)<\/svg>/s) ?? []
  return `import { icon } from '@/toolkit/pictures/icon'
export default icon(${JSON.stringify(viewBox)}, ${JSON.stringify(body)})`
}
