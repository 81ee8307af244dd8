// Renders a map as a picture, in the same way as the app:
// node map.mjs out.png '{"style":"town.json","center":[lng,lat],"zoom":12,"size":[824,1190]}'
import fs from 'node:fs'
import { createServer } from 'node:http'
import { createRequire } from 'node:module'
import path from 'node:path'

const [out, options] = process.argv.slice(2)
const { style, size, ...view } = JSON.parse(options)
const app = path.resolve(import.meta.dirname, '../..')
const { chromium } = createRequire(`${app}/package.json`)('@playwright/test')

const html = `<link rel="icon" href="data:,"><style>@font-face{font-family:Roboto Kit;src:url(/font);font-weight:400 700}html,body,#map{margin:0;height:100%}</style><div id="map"></div><script type="module">
import { Map } from '/maplibre-gl.mjs'
await document.fonts.load('500 16px "Roboto Kit"')
const map = new Map({ container: 'map', style: '/style', attributionControl: false, fadeDuration: 0, pixelRatio: 2,
  canvasContextAttributes: { preserveDrawingBuffer: true, antialias: true }, ...${JSON.stringify(view)} })
map.once('idle', () => { document.title = 'drawn' })
</script>`
const server = createServer((request, response) => {
  const name = request.url.replace(/\?.*/, '')
  const [type, body] =
    name === '/'
      ? ['text/html', html]
      : name === '/style'
        ? ['application/json', fs.readFileSync(style)]
        : name === '/font'
          ? ['font/woff2', fs.readFileSync(`${app}/src/ui/theme/fonts/roboto-basic.woff2`)]
          : [
              'text/javascript',
              fs.readFileSync(`${app}/node_modules/maplibre-gl/dist/${path.basename(name)}`),
            ]
  response.writeHead(200, { 'content-type': type }).end(body)
})
await new Promise((ready) => server.listen(0, ready))
const browser = await chromium.launch({ executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium' })
try {
  const [width, height] = size.map((side) => Math.round(side / 2))
  const page = await browser.newPage({ viewport: { width, height }, deviceScaleFactor: 2 })
  await page.goto(`http://localhost:${server.address().port}/`)
  await page.waitForFunction(() => document.title === 'drawn', null, { timeout: 120_000 })
  await page.screenshot({ path: out })
} finally {
  await browser.close()
  server.close()
}
