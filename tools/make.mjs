// Generates the new and changed files of all lists, or only those whose path or demo contains one of the words:
// node make.mjs [word ...] [--all]          --all also generates the files that haven't changed
// Generates the pictures of a set whose names start with the given path, even if they haven't changed:
// node make.mjs sets/yoga/tree [--draft]    --draft makes small, quick previews
import fs from 'node:fs'
import path from 'node:path'
import { hash } from './lib/heavy.mjs'
import { cacheFolder, prepareFonts, toolsFolder } from './lib/sources.mjs'

await prepareFonts()
const { made, encoded } = await import('./lib/write.mjs')

const appFolder = path.resolve(toolsFolder, '..')
const publicFolder = path.join(appFolder, 'public')
const words = process.argv.slice(2).filter((arg) => !arg.startsWith('--'))
const all = process.argv.includes('--all')

const wantedSets = words.filter((word) => word.startsWith('sets/'))
if (wantedSets.length) {
  const { setPicture, setPictures } = await import('./lib/studio.mjs')
  const draft = process.argv.includes('--draft')
  const pictures = (await setPictures()).filter(({ name }) =>
    wantedSets.some((word) => name.startsWith(word)),
  )
  for (const { name, entry } of pictures) {
    // The name of a film includes its extension, that of a picture doesn't.
    const film = name.endsWith('.mp4')
    const raw = `${cacheFolder}/drafts/${name.slice(5).replaceAll('/', '-')}${film ? '' : '.png'}`
    fs.mkdirSync(path.dirname(raw), { recursive: true })
    await setPicture(entry, raw, draft)
    const file = draft ? raw : `${toolsFolder}/${name}${film ? '' : '.webp'}`
    if (!draft) {
      fs.mkdirSync(path.dirname(file), { recursive: true })
      fs.writeFileSync(
        file,
        film ? fs.readFileSync(raw) : await encoded(raw, 'webp', entry.most ?? 88_000, 88),
      )
      fs.rmSync(raw)
    }
    console.log(`${file}  ${(fs.statSync(file).size / 1024).toFixed(1)} KB`)
  }
  if (!pictures.length) console.log(`no set has ${wantedSets.join(', ')}: see its set.mjs`)
  process.exit(pictures.length ? 0 : 1)
}

const recordFile = (list) => `${toolsFolder}/made/${list}.json`
const record = (list) =>
  fs.existsSync(recordFile(list)) ? JSON.parse(fs.readFileSync(recordFile(list), 'utf8')) : {}
function save(file, text) {
  if (fs.existsSync(file) && fs.readFileSync(file, 'utf8') === text) return
  fs.mkdirSync(path.dirname(file), { recursive: true })
  fs.writeFileSync(`${file}.part`, text)
  fs.renameSync(`${file}.part`, file)
}
/** Updates a list's record in made/. Reads the file again first, since another process may have changed it. */
function updateRecord(list, change) {
  const entries = record(list)
  change(entries)
  save(
    recordFile(list),
    `${JSON.stringify(Object.fromEntries(Object.entries(entries).sort(([a], [b]) => (a < b ? -1 : 1))), null, 2)}\n`,
  )
}

/** Deletes a file in public/, and its folders if they are empty afterwards. */
function drop(file) {
  fs.rmSync(`${publicFolder}/${file}`, { force: true })
  for (let folder = path.dirname(file); folder !== '.'; folder = path.dirname(folder)) {
    const fullPath = `${publicFolder}/${folder}`
    if (fs.existsSync(fullPath) && !fs.readdirSync(fullPath).length) fs.rmdirSync(fullPath)
  }
}

/**
 * Returns an entry of a list with its functions replaced by their results, and a hash that shows whether the entry has
 * changed. Only the entry's function `make` isn't called yet: the hash covers its source code, including comments, but
 * not the variables and functions that it uses from outside.
 */
function resolved(entry) {
  const plain = JSON.parse(
    JSON.stringify(entry, (key, value) =>
      typeof value === 'function' ? (key === 'make' ? String(value) : value()) : value,
    ),
  )
  const arts = [plain, ...(plain.layers ?? [])]
    .filter((part) => part.art)
    .map((part) => fs.readFileSync(`${toolsFolder}/art/${part.art}`, 'base64'))
  return { plain, mark: hash([plain, arts]) }
}

const failures = []
const jobs = []
const lists = []
for (const name of fs
  .readdirSync(`${toolsFolder}/lists`)
  .filter((file) => file.endsWith('.mjs'))
  .map((file) => file.slice(0, -4))) {
  let list
  try {
    list = (await import(`./lists/${name}.mjs`)).default
  } catch (error) {
    failures.push(`lists/${name}.mjs: ${error.message}`)
    continue
  }
  lists.push({ name, ...list })
  const before = record(name)
  const paths = new Set()
  for (const entry of list.files) {
    if (paths.has(entry.path)) failures.push(`${entry.path} stands twice in lists/${name}.mjs`)
    paths.add(entry.path)
    if (words.length && !words.some((word) => `${name} ${entry.path}`.includes(word))) continue
    const { plain, mark } = resolved(entry)
    if (all || before[entry.path]?.mark !== mark || !fs.existsSync(`${publicFolder}/${entry.path}`))
      jobs.push({
        list: name,
        entry: { ...plain, ...(entry.make && { make: entry.make }) },
        mark,
        blurHash: Boolean(list.blurHashes),
      })
  }
  for (const obsolete of Object.keys(before).filter((file) => !paths.has(file))) {
    drop(obsolete)
    updateRecord(name, (entries) => delete entries[obsolete])
    console.log(`gone  ${obsolete}`)
  }
}

// Delete the files of lists that no longer exist.
for (const file of fs.readdirSync(`${toolsFolder}/made`).filter((name) => name.endsWith('.json'))) {
  const name = file.slice(0, -5)
  if (fs.existsSync(`${toolsFolder}/lists/${name}.mjs`)) continue
  for (const obsolete of Object.keys(record(name))) drop(obsolete)
  fs.rmSync(recordFile(name))
  console.log(`gone  the files of ${name}`)
}

let count = 0
async function worker() {
  for (let job = jobs.shift(); job; job = jobs.shift()) {
    const { list, entry, mark, blurHash } = job
    const label = `${++count}/${total}`
    try {
      const { data, credits, blur } = await made(entry, blurHash)
      const file = `${publicFolder}/${entry.path}`
      fs.mkdirSync(path.dirname(file), { recursive: true })
      fs.writeFileSync(file, data)
      const uniqueCredits = [
        ...new Map(credits.filter(Boolean).map((credit) => [JSON.stringify(credit), credit])).values(),
      ]
      updateRecord(list, (entries) => {
        entries[entry.path] = {
          mark,
          ...(blur && { blur }),
          ...(uniqueCredits.length && { credits: uniqueCredits }),
        }
      })
      console.log(`${label}  ${entry.path}  ${(data.length / 1024).toFixed(1)} KB`)
    } catch (error) {
      failures.push(`${entry.path}: ${error.message}`)
      console.log(`${label}  ${entry.path}  FAILED`)
    }
  }
}
const total = jobs.length
await Promise.all([worker(), worker(), worker()])

for (const { name, blurHashes } of lists) {
  if (!blurHashes) continue
  const lines = Object.entries(record(name))
    .filter(([, { blur }]) => blur)
    .map(([file, { blur }]) => `  '${file.replace(/^remote\//, '')}': '${blur}',\n`)
  save(
    path.join(appFolder, blurHashes),
    `// Generated by tools/make.mjs: BlurHash placeholders, shown until a picture has loaded.\nexport const blurHashes: Readonly<Record<string, string>> = {\n${lines.join('')}}\n`,
  )
}

let page =
  '# Credits\n\nFiles that are not, or not wholly, our own work. This page is made by `tools/make.mjs`.\n'
for (const { name } of lists) {
  const rows = Object.entries(record(name)).flatMap(([file, { credits = [] }]) =>
    credits.map(
      (credit) =>
        `| ${file} | ${credit.what} | ${credit.author || 'not named'} | ${credit.package} | ${credit.licence} |\n`,
    ),
  )
  if (rows.length)
    page += `\n## ${name}\n\n| file | made from | author | package | licence |\n| --- | --- | --- | --- | --- |\n${rows.join('')}`
}
save(`${publicFolder}/CREDITS.md`, page)

console.log(
  failures.length ? `\n${failures.length} failed:\n${failures.join('\n')}` : total ? 'done' : 'nothing new',
)
process.exit(failures.length ? 1 : 0)
