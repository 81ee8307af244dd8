// Checks the built app against the oldest browsers that package.json lists, and prints the features that they lack.
import { readdirSync, readFileSync, realpathSync } from 'node:fs'
import data from '@mdn/browser-compat-data/forLegacyNode'
import { parseSync } from 'vite'

const manifest = JSON.parse(readFileSync(new URL('../package.json', import.meta.url), 'utf8'))
const oldest = manifest.browserslist.map((browser) => browser.split(' >= '))

/** Features that older browsers may lack, each with the reason why the app works without it. */
const extras = {
  'animation-timeline': 'headers that move as the page scrolls have a plain look, too',
  'animation-range': 'the same',
  'view-timeline': 'the same',
  '@starting-style': 'what would fade in is there at once',
  'field-sizing': 'a field keeps its size',
  'text-wrap': 'lines break where they are full',
  'justify-content: safe': 'a row begins at its start',
  'align-content: safe': 'a column begins at its top',
  'scrollbar-width': 'another rule hides the bars',
  'forced-color-adjust': 'Safari forces no colours on a page',
  'text-decoration: dotted': 'an abbreviation has a plain line',
  'font-family: ui-monospace': 'another typeface follows',
  'baseline-shift': "stands in the map's own style sheet, which never uses it",
  'color-rendering': 'the same',
  copyTo: 'the map asks for it first',
  createWritable: 'the database asks for it first',
}

/** The interfaces and global objects of browsers, with their members. */
const interfaces = {
  ...data.api,
  ...data.javascript.builtins,
  ...data.javascript.builtins.Intl,
  ...data.webassembly.api,
}

/**
 * Returns a line for each call that is too new: 'URL.canParse', 'new VideoFrame', or '.checkVisibility' for a method of
 * an unknown object. Such a method is only reported if no interface of an old browser has a method of this name. Names
 * that the app defines itself, or checks before it calls them, are left out.
 */
export function unknownCalls(scripts) {
  const calls = new Set()
  const safe = new Set(Object.keys(extras))
  const look = (node, parent) => {
    const isCalled = parent?.callee === node && !parent.optional
    if (node.type === 'MemberExpression' && !node.computed) {
      const owner = Object.hasOwn(interfaces, node.object.name ?? '') ? node.object.name : ''
      if (isCalled) calls.add(`${owner}.${node.property.name}`)
      else safe.add(node.property.name)
    }
    if (node.type === 'Identifier' && isCalled && parent.type === 'NewExpression')
      calls.add(`new ${node.name}`)
    if (node.type === 'UnaryExpression' && node.operator === 'typeof') safe.add(node.argument.name)
    if (node.type === 'Literal') safe.add(node.value)
    if (/Property$|Definition$/.test(node.type)) safe.add(node.key?.name)
  }
  for (const script of scripts) visit(parseSync('built.js', script).program, look)
  return [...calls]
    .filter((call) => !safe.has(call.split(/[ .]/)[1]))
    .flatMap((call) => told(call, entriesOf(call)))
}

function visit(node, look, parent) {
  if (node.type) look(node, parent)
  for (const part of Object.values(node))
    if (part && typeof part === 'object') visit(part, look, node.type ? node : parent)
}

function entriesOf(call) {
  const [owner, member] = call.split(/[ .]/)
  if (owner === 'new') return [interfaces[member]]
  const owners = owner ? [interfaces[owner]] : Object.values(interfaces)
  return owners.map((one) => one[`${member}_static`] ?? one[member])
}

/** Returns a line for each property, value, function, unit, selector and at-rule that is too new. */
export function unknownStyles(sheets) {
  const { properties, selectors, types, 'at-rules': rules } = data.css
  const found = new Map()
  for (const sheet of sheets) {
    const plain = sheet.replace(/url\([^)]*\)|"[^"]*"|\/\*.*?\*\//gs, '""')
    for (const [, name] of plain.matchAll(/@([a-z-]+)/g)) found.set(`@${name}`, rules[name])
    for (const [, selector] of plain.matchAll(/([^{};]+)\{/g))
      for (const [part, name] of selector.matchAll(/::?([a-z][a-z-]+)/g)) found.set(part, selectors[name])
    for (const [, name, value] of plain.matchAll(/(?<=[{;])([a-z][a-z-]*):([^{};]*)(?=[;}])/g)) {
      found.set(name, properties[name])
      if (name in extras) continue
      for (const [word] of value.matchAll(/[a-z][a-z-]+/g))
        found.set(`${name}: ${word}`, properties[name]?.[word])
      for (const [call, word] of value.matchAll(/([a-z-]+)\(/g))
        found.set(`${call})`, types[word] ?? types.color[word])
      for (const [, unit] of value.matchAll(/\d([a-z]+)/g)) found.set(`1${unit}`, types.length[unit])
    }
  }
  return [...found].flatMap(([what, entry]) => (what in extras ? [] : told(what, [entry])))
}

/** Returns a line that names the browsers without the feature. None if all have it, or if the data don't list it. */
function told(what, entries) {
  const known = entries.filter((entry) => entry?.__compat)
  const lacking = oldest.filter(([browser, version]) => !known.some((entry) => isIn(entry, browser, version)))
  return known.length && lacking.length
    ? [`${what} is unknown to ${lacking.map((one) => one.join(' ')).join(', ')}`]
    : []
}

/** Returns whether a browser has a feature. One that needs a prefix counts, since the build adds prefixes. */
const isIn = (entry, browser, version) =>
  [entry.__compat.support[browser] ?? []]
    .flat()
    .some(
      ({ version_added: added, alternative_name: otherName, flags }) =>
        !flags && !otherName && Number.parseFloat(`${added}`.replace('≤', '')) <= version,
    )

if (import.meta.filename === realpathSync(process.argv[1])) {
  const names = readdirSync('dist', { recursive: true })
  const texts = (ending) =>
    names.filter((name) => name.endsWith(ending)).map((name) => readFileSync(`dist/${name}`, 'utf8'))
  const missing = [...unknownCalls(texts('.js')), ...unknownStyles(texts('.css'))]
  console.log(missing.join('\n') || `All that the app uses is known to ${manifest.browserslist.join(', ')}.`)
  process.exitCode = missing.length ? 1 : 0
}
