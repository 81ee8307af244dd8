// Finds the photographs and set pictures that each complete app shows, as named in the apps' lists. No face and no
// picture may be used in two apps, so check here before you use one:
// node cast.mjs [word]     prints the pictures in use with their apps, or only those that contain the word
import fs from 'node:fs'
import { sep } from 'node:path'
import { sources } from './lib/sources.mjs'

const toolsFolder = import.meta.dirname
const read = (file) => fs.readFileSync(`${toolsFolder}/${file}`, 'utf8')

/** Sources that any number of apps may use: emoji, icons, small portraits and yoga poses. */
const everywhere = ['emoji', 'phosphor', 'flags', 'coins', 'brands', 'sets/people', 'sets/yoga']
/** Not checked: this app's posters, stills and casts show film actors, whose faces may appear in other apps, too. */
const FILMS = 'reelwick'
/** Photographs that count as another one: copies in other packages, and further pictures of the same person. */
const same = {
  'argon-dashboard/team-1.jpg': 'soft-design/team-1.jpg',
  'argon-dashboard/team-2.jpg': 'soft-design/team-2.jpg',
  'argon-dashboard/team-3.jpg': 'soft-design/team-3.jpg',
  'argon-dashboard/team-4.jpg': 'soft-design/team-4.jpg',
  'argon-faces/christian.jpg': 'landing-page/testimonials-2.jpg',
  'material-faces/christian.jpg': 'landing-page/testimonials-2.jpg',
  'notus/team-1-800x800.jpg': 'argon-faces/team-1.jpg',
  'notus/team-2-800x800.jpg': 'argon-faces/team-2.jpg',
  'notus/team-3-800x800.jpg': 'material-faces/kendall.jpg',
  'soft-design/bruce-mars.jpg': 'soft-design/jordan.jpg',
  'soft-design/ivana-square.jpg': 'soft-design/brooke.jpg',
  'soft-design/kal-visuals-square.jpg': 'soft-design/kal-visuals.jpg',
}

const credits = JSON.parse(read('sets/credits.json'))
/** Returns the photographs from which a set's picture was made, or else the picture itself. */
function originals(name) {
  if (!name.startsWith('sets/')) return [same[name] ?? name]
  const made = credits
    .filter(
      ({ files, what }) =>
        /^\S+\.(jpg|png)$/.test(what) && files.some((file) => name.startsWith(`sets/${file}`)),
    )
    .map(({ what, package: pack }) => {
      const key = Object.keys(sources).find(
        (source) => sources[source].npm === pack && !/^(paper-kit|argon-pages)$/.test(source),
      )
      return same[`${key}/${what}`] ?? `${key}/${what}`
    })
  return made.length ? made : [name]
}

const pictures = fs
  .readdirSync(`${toolsFolder}/sets`, { recursive: true })
  .map((file) => `sets/${file.replaceAll(sep, '/')}`)
const escaped = (text) => text.replace(/[.*+?^$()[\]\\|-]/g, '\\$&')

/**
 * Returns the pictures that a list's text names: 'source/file.jpg', or templates like `sets/cars/car-${model}.webp`.
 */
function named(text) {
  const words = new Set([...text.matchAll(/'([^'\n]*)'/g)].map(([, word]) => word))
  const files = [...words].filter((word) => /^[\w-]+\/.+\.(jpe?g|png|webp)$/.test(word))
  for (const [, template] of text.matchAll(/`(sets\/[^`]*\$\{[^`]*)`/g)) {
    const shape = new RegExp(
      `^${template
        .split(/\$\{[^{}]*\}/)
        .map(escaped)
        .join('(.+)')}$`,
    )
    files.push(
      ...pictures.filter((file) =>
        shape
          .exec(file)
          ?.slice(1)
          .every((word) => words.has(word)),
      ),
    )
  }
  return files.filter(
    (file) => file.split('/')[0] in sources && !everywhere.some((start) => file.startsWith(`${start}/`)),
  )
}

/** Returns a map from each original picture to the apps that show it. */
export function cast() {
  const parts = new Map()
  for (const list of fs.readdirSync(`${toolsFolder}/lists`).filter((name) => name.endsWith('.mjs'))) {
    const app = list.slice(0, -4)
    const more = fs.existsSync(`${toolsFolder}/lists/${app}`)
      ? fs.readdirSync(`${toolsFolder}/lists/${app}`)
      : []
    const text = [list, ...more.map((file) => `${app}/${file}`)]
      .map((file) => read(`lists/${file}`))
      .join('\n')
    if (!text.includes('images/fullApps/') || app === FILMS) continue
    for (const original of named(text).flatMap(originals))
      parts.set(original, (parts.get(original) ?? new Set()).add(app))
  }
  return parts
}

if (process.argv[1] === import.meta.filename) {
  const word = process.argv[2] ?? ''
  for (const [original, apps] of [...cast()].sort())
    if (`${original} ${[...apps]}`.includes(word)) console.log(`${original}: ${[...apps].join(', ')}`)
}
