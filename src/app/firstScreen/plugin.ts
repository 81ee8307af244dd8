import { fileURLToPath } from 'node:url'
import { type Plugin, runnerImport } from 'vite'
import { DESKTOP } from './desktop.ts'

const ROOT = '<div id="app"></div>'

/** Draws the catalogue into the page itself: it stands there, and takes a tap, while its code is on the way. */
export function firstScreen(plugins: Plugin[]): Plugin {
  return {
    name: 'first-screen',
    apply: 'build',
    transformIndexHtml: {
      order: 'post',
      async handler(page) {
        const drawing = await draw(plugins)
        return page.replace(ROOT, () => `<div id="app">${drawing}</div>\n    <script>${prelude}</script>`)
      },
    },
  }
}

/** Another page's address and a desktop have no use for the drawing. The first tap on it is kept until it is alive. */
const prelude = `
      if (location.hash.length > 1 || (matchMedia('${DESKTOP}').matches && window.name !== 'stage')) app.replaceChildren()
      else addEventListener('click', ({ target }) => target.closest('button')?.setAttribute('data-tapped', ''), { once: true })
    `

async function draw(plugins: Plugin[]) {
  // What the modules ask a browser as they load.
  const browser = {
    innerWidth: 412,
    innerHeight: 915,
    location: { hash: '' },
    document: { title: '' },
    CSS: { supports: () => true },
    matchMedia: () => ({ matches: false }),
    addEventListener() {},
  }
  Object.assign(globalThis, browser, { window: globalThis })
  const { module } = await runnerImport<{ drawing: string }>(
    fileURLToPath(new URL('./drawing.tsx', import.meta.url)),
    {
      configFile: false,
      resolve: { alias: { '@': fileURLToPath(new URL('../..', import.meta.url)) } },
      plugins: [unstyled, ...plugins],
    },
  )
  for (const name of ['window', ...Object.keys(browser)]) Reflect.deleteProperty(globalThis, name)
  return module.drawing
}

/** The drawing only wears its classes. */
const unstyled: Plugin = {
  name: 'unstyled',
  enforce: 'pre',
  resolveId: (id) => (id.endsWith('.css') ? '\0unstyled' : undefined),
  load: (id) => (id === '\0unstyled' ? '' : undefined),
}
