import { fileURLToPath } from 'node:url'
import { type Plugin, runnerImport } from 'vite'
import { DESKTOP } from './desktop.ts'

const ROOT = '<div id="app"></div>'

/**
 * Renders the catalogue into `index.html` at build time, so that it is visible and can be tapped before its code has
 * loaded.
 */
export function firstScreen(plugins: Plugin[]): Plugin {
  return {
    name: 'first-screen',
    apply: 'build',
    transformIndexHtml: {
      order: 'post',
      async handler(html) {
        const content = await prerender(plugins)
        return html.replace(
          ROOT,
          () => `<div id="app">${content}</div>\n    <script>${inlineScript}</script>`,
        )
      },
    },
  }
}

/**
 * Removes the prerendered catalogue if the URL names another page, or if this is the desktop page, which shows a drawn
 * phone instead. Otherwise marks the first button that is tapped: `main.tsx` clicks it once the catalogue is hydrated.
 */
const inlineScript = `
      if (location.hash.length > 1 || (matchMedia('${DESKTOP}').matches && window.name !== 'stage')) app.replaceChildren()
      else addEventListener('click', ({ target }) => target.closest('button')?.setAttribute('data-tapped', ''), { once: true })
    `

async function prerender(plugins: Plugin[]) {
  // Stand-ins for the browser APIs that the modules use when they are imported.
  const browserStubs = {
    innerWidth: 412,
    innerHeight: 915,
    location: { hash: '' },
    document: { title: '' },
    CSS: { supports: () => true },
    matchMedia: () => ({ matches: false }),
    addEventListener() {},
  }
  Object.assign(globalThis, browserStubs, { window: globalThis })
  const { module } = await runnerImport<{ prerenderedHtml: string }>(
    fileURLToPath(new URL('./prerenderedHtml.tsx', import.meta.url)),
    {
      configFile: false,
      resolve: { alias: { '@': fileURLToPath(new URL('../..', import.meta.url)) } },
      plugins: [unstyled, ...plugins],
    },
  )
  for (const name of ['window', ...Object.keys(browserStubs)]) Reflect.deleteProperty(globalThis, name)
  return module.prerenderedHtml
}

/** Replaces all style sheets with empty modules: the prerendered HTML needs only the class names. */
const unstyled: Plugin = {
  name: 'unstyled',
  enforce: 'pre',
  resolveId: (id) => (id.endsWith('.css') ? '\0unstyled' : undefined),
  load: (id) => (id === '\0unstyled' ? '' : undefined),
}
