// Checks the built app against the oldest browsers that package.json lists, and prints all features that the app uses
// but one of these browsers lacks.
import { readdirSync, readFileSync, realpathSync } from 'node:fs'
import data from '@mdn/browser-compat-data/forLegacyNode'
import { parseSync } from 'vite'

const manifest = JSON.parse(readFileSync(new URL('../package.json', import.meta.url), 'utf8'))
const oldestBrowsers = manifest.browserslist.map((browser) => browser.split(' >= '))

/** Features that older browsers may lack, each with the reason why the app works without it. */
const optionalFeatures = {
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
  handle: 'the database calls its own function of that name',
}

/** The interfaces and global objects of browsers, with their members. */
const interfaces = {
  ...data.api,
  ...data.javascript.builtins,
  ...data.javascript.builtins.Intl,
  ...data.webassembly.api,
}

/**
 * Returns a line for each method and constructor that the scripts call but one of the oldest browsers lacks, such as
 * `URL.canParse` or `new VideoFrame`. If the type of a method's object is unknown, as in `list[0].checkVisibility()`,
 * the method is only reported if none of the browser's interfaces has a method of that name. Names that the app defines
 * itself, or checks before it calls them, are left out.
 */
export function unknownCalls(scripts) {
  const calls = new Set()
  const safeNames = new Set(Object.keys(optionalFeatures))
  const inspect = (node, parent) => {
    const isCalled = parent?.callee === node && !parent.optional
    if (node.type === 'MemberExpression' && !node.computed) {
      const owner = Object.hasOwn(interfaces, node.object.name ?? '') ? node.object.name : ''
      if (isCalled) calls.add(`${owner}.${node.property.name}`)
      else safeNames.add(node.property.name)
    }
    if (node.type === 'Identifier' && isCalled && parent.type === 'NewExpression')
      calls.add(`new ${node.name}`)
    if (node.type === 'UnaryExpression' && node.operator === 'typeof') safeNames.add(node.argument.name)
    if (node.type === 'Literal') safeNames.add(node.value)
    if (/Property$|Definition$/.test(node.type)) safeNames.add(node.key?.name)
  }
  for (const script of scripts) visit(parseSync('built.js', script).program, inspect)
  return [...calls]
    .filter((call) => !safeNames.has(call.split(/[ .]/)[1]))
    .flatMap((call) => reportLines(call, entriesOf(call)))
}

function visit(node, inspect, parent) {
  if (node.type) inspect(node, parent)
  for (const child of Object.values(node))
    if (child && typeof child === 'object') visit(child, inspect, node.type ? node : parent)
}

function entriesOf(call) {
  const [owner, member] = call.split(/[ .]/)
  if (owner === 'new') return [interfaces[member]]
  const owners = owner ? [interfaces[owner]] : Object.values(interfaces)
  return owners.map((api) => api[`${member}_static`] ?? api[member])
}

/** Returns a line for each CSS property, value, function, unit, selector and at-rule that one of the browsers lacks. */
export function unknownStyles(sheets) {
  const { properties, selectors, types, 'at-rules': rules } = data.css
  const features = new Map()
  for (const sheet of sheets) {
    const css = sheet.replace(/url\([^)]*\)|"[^"]*"|\/\*.*?\*\//gs, '""')
    for (const [, name] of css.matchAll(/@([a-z-]+)/g)) features.set(`@${name}`, rules[name])
    for (const [, selector] of css.matchAll(/([^{};]+)\{/g))
      for (const [part, name] of selector.matchAll(/::?([a-z][a-z-]+)/g)) features.set(part, selectors[name])
    for (const [, name, value] of css.matchAll(/(?<=[{;])([a-z][a-z-]*):([^{};]*)(?=[;}])/g)) {
      features.set(name, properties[name])
      if (name in optionalFeatures) continue
      for (const [word] of value.matchAll(/[a-z][a-z-]+/g))
        features.set(`${name}: ${word}`, properties[name]?.[word])
      for (const [call, word] of value.matchAll(/([a-z-]+)\(/g))
        features.set(`${call})`, types[word] ?? types.color[word])
      for (const [, unit] of value.matchAll(/\d([a-z]+)/g)) features.set(`1${unit}`, types.length[unit])
    }
  }
  return [...features].flatMap(([feature, entry]) =>
    feature in optionalFeatures ? [] : reportLines(feature, [entry]),
  )
}

/** Returns a line with the browsers that lack a feature, or no line if all have it or the data don't list it. */
function reportLines(feature, entries) {
  const known = entries.filter((entry) => entry?.__compat)
  const lacking = oldestBrowsers.filter(
    ([browser, version]) => !known.some((entry) => isSupported(entry, browser, version)),
  )
  return known.length && lacking.length
    ? [`${feature} is unknown to ${lacking.map((browser) => browser.join(' ')).join(', ')}`]
    : []
}

/** Returns whether a browser supports a feature. A vendor prefix is no obstacle, since the build adds prefixes. */
const isSupported = (entry, browser, version) =>
  [entry.__compat.support[browser] ?? []]
    .flat()
    .some(
      ({ version_added: added, alternative_name: otherName, flags }) =>
        !flags && !otherName && Number.parseFloat(`${added}`.replace('≤', '')) <= version,
    )

if (import.meta.filename === realpathSync(process.argv[1])) {
  const names = readdirSync('dist', { recursive: true })
  const readFiles = (ending) =>
    names.filter((name) => name.endsWith(ending)).map((name) => readFileSync(`dist/${name}`, 'utf8'))
  const missing = [...unknownCalls(readFiles('.js')), ...unknownStyles(readFiles('.css'))]
  console.log(missing.join('\n') || `All that the app uses is known to ${manifest.browserslist.join(', ')}.`)
  process.exitCode = missing.length ? 1 : 0
}
