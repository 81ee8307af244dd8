// Renders the 3D scenes for lists/ and sets/: runs Blender, removes the noise, then crops and colour-grades.
import fs from 'node:fs'
import path from 'node:path'
import { hash, kept, run } from './heavy.mjs'
import { cacheFolder, sourceFile, sources, toolsFolder } from './sources.mjs'

const setsFolder = `${toolsFolder}/sets`
const studio = `${toolsFolder}/studio`
const python = (file, ...args) => run('/usr/bin/python3', [file, ...args])

/** Maps the name of each Python file in studio/ and sets/ to its folder. No two files may have the same name. */
const files = new Map()
for (const folder of [studio, ...fs.readdirSync(setsFolder).map((set) => `${setsFolder}/${set}`)])
  for (const file of fs.statSync(folder).isDirectory() ? fs.readdirSync(folder) : []) {
    if (!file.endsWith('.py')) continue
    const name = file.slice(0, -3)
    if (files.has(name)) throw new Error(`${folder}/${file}: there is a ${name}.py already`)
    files.set(name, folder)
  }

/** Returns the folder with the 3D models of the Debian package sweethome3d-furniture. Unpacks them on first use. */
export async function models() {
  const folder = path.join(cacheFolder, 'models')
  if (fs.existsSync(folder)) return folder
  const from = '/usr/share/sweethome3d/furniture'
  if (!fs.existsSync(from)) throw new Error('apt-get install sweethome3d-furniture first')
  const work = `${folder}.part${process.pid}`
  fs.mkdirSync(work, { recursive: true })
  for (const file of fs.readdirSync(from).filter((name) => name.endsWith('.sh3f')))
    await run('unzip', ['-qo', `${from}/${file}`, '-d', `${work}/${path.basename(file, '.sh3f')}`])
  if (!fs.existsSync(folder)) fs.renameSync(work, folder)
  return folder
}

/** Returns the credit for a 3D model, as stated in its catalogue. */
function modelCredit(folder, key) {
  const licences = {
    'BlendSwap-CC-0': 'CC0',
    KatorLegaz: 'CC BY 3.0 US',
    Scopia: 'CC BY 3.0',
    Reallusion: 'CC BY 3.0 US',
    'BlendSwap-CC-BY': 'CC BY 3.0',
  }
  for (const library of Object.keys(licences)) {
    const text = fs.readFileSync(`${folder}/${library}/PluginFurnitureCatalog.properties`, 'latin1')
    const entry = text.match(new RegExp(`^icon#(\\d+)\\s*=.*/${key}\\.\\w+\\s*$`, 'm'))
    if (!entry) continue
    const author = text.match(new RegExp(`^creator#${entry[1]}\\s*=\\s*(.*)$`, 'm'))?.[1].trim() ?? ''
    return { what: `3D model "${key}"`, package: 'sweethome3d-furniture', licence: licences[library], author }
  }
  throw new Error(`no 3D model "${key}"`)
}

/** Returns a hash of all code that the scenes in a folder can use, so that they are rendered again after a change. */
const code = (folder) =>
  hash(
    [...files]
      .filter(([name, location]) => name !== 'finish' && [folder, studio].includes(location))
      .map(([name, location]) => fs.readFileSync(`${location}/${name}.py`, 'utf8')),
  )

/**
 * Runs a scene in Blender. The scene is given as [Python file, name of the scene in it, ...arguments]. `out` is the
 * path of the result, without the extension if the result is a film.
 */
async function runScene([file, name = file, ...args], { share = 1, samples = 0, most = 1e6 }, out) {
  const folder = files.get(file)
  fs.rmSync(out, { force: true })
  fs.writeFileSync(`${out}.json`, JSON.stringify({ scene: name, args, share, samples, most, out }))
  const pathSetup = `import sys; sys.path[:0] = ${JSON.stringify([folder, studio])}`
  const start = ['-b', '--python-exit-code', '3', '--python-expr', pathSetup]
  const { stdout } = await run('blender', [...start, '-P', `${folder}/${file}.py`, '--', `${out}.json`])
  if (!stdout.includes('DONE')) throw new Error(`${file} ${name}: ${stdout.slice(-900)}`)
  fs.rmSync(`${out}.json`)
}

/**
 * Renders a scene and removes the noise. In `quality`, `share` scales the size of the picture, `samples` is the number
 * of samples per pixel, and `most` is their maximum.
 */
async function rendered(sceneArgs, quality = {}) {
  const folder = files.get(sceneArgs[0])
  if (!folder) throw new Error(`no scene ${sceneArgs[0]}.py in any set`)
  return kept({ rendered: sceneArgs, how: quality, code: code(folder) }, 'f32', async (out) => {
    const noisy = out.replace('.f32', '.noisy')
    await runScene(sceneArgs, quality, noisy)
    await run('node', [`${studio}/clean.mjs`, noisy, out])
    fs.rmSync(noisy)
  })
}
const finish = (from, out, options) => python(`${studio}/finish.py`, from, out, JSON.stringify(options))

/** Renders a scene for a list. Arguments that name a source's file, such as 'flags/de.svg', become local paths. */
export async function scene(sceneArgs) {
  const credits = []
  const ready = []
  for (const arg of sceneArgs) {
    const found =
      arg === 'doughs' ? await doughs() : String(arg).split('/')[0] in sources && (await sourceFile(arg))
    ready.push(found ? found.file : arg)
    if (found) credits.push(...found.credits)
  }
  const clean = await rendered(ready)
  const file = await kept({ finished: path.basename(clean) }, 'png', (out) =>
    finish(clean, out, { grain: 0 }),
  )
  return { file, credits }
}

/**
 * Renders a single 3D model with its shadow on a transparent background. The options are
 * { key, rot, elev, color, fabric }, or { bed, ... } for a bed made by studio/bed.py.
 */
export async function product(options) {
  const { file } = await scene(['product', options.key ?? 'bed', options])
  return { file, credits: options.bed ? [] : [modelCredit(await models(), options.key)] }
}

/** Makes a picture or a film from its entry in a set.mjs file. `draft` makes a small, quick preview. */
export async function setPicture({ scene: sceneArgs, from, make, samples, most, ...options }, out, draft) {
  const quality = draft ? { share: 0.4, most: 10 } : { samples }
  if (out.endsWith('.mp4')) return runScene(sceneArgs, quality, out.slice(0, -4))
  let source = out
  if (make) fs.writeFileSync(out, await make())
  else source = from ? (await sourceFile(from)).file : await rendered(sceneArgs, quality)
  await finish(source, out, options)
}

/**
 * Makes a flat picture that appears in a 3D scene, for example on a screen. The name 'news/radar' stands for
 * `parts.radar` in sets/news/set.mjs. Parts have the same options as the entries in lists/.
 */
export async function part(name) {
  const [set, key] = name.split('/')
  const found = (await import(`${setsFolder}/${set}/set.mjs`)).default.parts[key]
  const options = typeof found === 'function' ? await found() : found
  const { picture } = await import('./picture.mjs')
  return kept({ part: options }, 'png', async (out) =>
    fs.writeFileSync(out, (await picture(options, options.size)).image),
  )
}

/** Returns the pictures of all sets. Their names are paths: 'sets/yoga/tree', or 'sets/yoga/flow.mp4' for a film. */
export async function setPictures() {
  const found = []
  for (const set of fs
    .readdirSync(setsFolder)
    .filter((name) => fs.existsSync(`${setsFolder}/${name}/set.mjs`))) {
    const { all, pictures } = (await import(`${setsFolder}/${set}/set.mjs`)).default
    for (const [name, entry] of Object.entries(pictures))
      found.push({ name: `sets/${set}/${name}`, entry: { ...all, ...entry } })
  }
  return found
}

/**
 * Returns a part of a photographed pizza: 'pizza-full', 'pizza-base' (cheese only), 'salami-1' to 'salami-5' or
 * 'basil-1' to 'basil-5'.
 */
export async function pizza(part) {
  const { file: photo, credits } = await sourceFile('strapi-blog/we-love-pizza.jpg')
  const done = await kept({ pizza: 1 }, 'txt', async (out) => {
    const folder = path.join(cacheFolder, 'made/pizza')
    fs.mkdirSync(folder, { recursive: true })
    await python(`${setsFolder}/pizza/pizza.py`, photo, folder)
    fs.writeFileSync(out, 'done')
  })
  return { file: path.join(path.dirname(done), `pizza/${part}.png`), credits }
}

/** Returns the folder with pictures of a pizza without toppings in four colours: dough-red.png, dough-gold.png etc. */
async function doughs() {
  const { file, credits } = await pizza('pizza-full')
  const done = await kept({ doughs: 3 }, 'txt', async (out) => {
    await python(`${setsFolder}/pizza/dough.py`, file, path.dirname(file))
    fs.writeFileSync(out, 'done')
  })
  return { file: path.join(path.dirname(done), 'pizza'), credits }
}
