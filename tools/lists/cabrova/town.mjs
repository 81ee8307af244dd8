// The small town that the taxi drives in, as a map style with its data inside: no server, no key.
// Everything is laid out in metres on a flat sheet that is then bent a little, so that no street runs dead straight.
import { layers } from './townLook.mjs'

const CENTRE = [69.666931, 23.242001]
const PER_DEGREE = [111320 * Math.cos((CENTRE[1] * Math.PI) / 180), 110900]
/** Where the demo's second marker stands. */
const MARKET = [(69.645 - CENTRE[0]) * PER_DEGREE[0], (23.19909 - CENTRE[1]) * PER_DEGREE[1]]

/** The same town every time. */
function dice(seed) {
  let state = seed
  return (from = 0, to = 1) => {
    state = (Math.imul(state, 1664525) + 1013904223) >>> 0
    return from + ((to - from) * state) / 2 ** 32
  }
}
let roll = dice(7)

// Bending

const wave = ([x, y]) => [
  x + 380 * Math.sin(y / 2300 + 0.5) + 90 * Math.sin(y / 650 + x / 1500),
  y + 260 * Math.sin(x / 2100 + 1.1) + 80 * Math.sin(x / 700 - y / 1300),
]
const home = wave([0, 0])
const bend = (point) => wave(point).map((value, axis) => value - home[axis])
/** Where on the flat sheet the bent point lies. */
function flat(target) {
  let point = target
  for (let step = 0; step < 30; step++)
    point = bend(point).map((value, axis) => point[axis] + target[axis] - value)
  return point
}
const onEarth = (point) =>
  bend(point).map((value, axis) => +(CENTRE[axis] + value / PER_DEGREE[axis]).toFixed(5))

// Shapes

const mix = (a, b, t) => [a[0] + (b[0] - a[0]) * t, a[1] + (b[1] - a[1]) * t]
const length = (a, b) => Math.hypot(b[0] - a[0], b[1] - a[1])
const edges = (shape) => shape.map((point, n) => [point, shape[(n + 1) % shape.length]])
const area = (shape) => Math.abs(edges(shape).reduce((sum, [a, b]) => sum + a[0] * b[1] - b[0] * a[1], 0) / 2)
const middle = (shape) =>
  shape.reduce((sum, [x, y]) => [sum[0] + x / shape.length, sum[1] + y / shape.length], [0, 0])
const around = (shape, [x, y]) =>
  edges(shape).reduce(
    (inside, [a, b]) =>
      a[1] > y !== b[1] > y && x < ((b[0] - a[0]) * (y - a[1])) / (b[1] - a[1]) + a[0] ? !inside : inside,
    false,
  )

/** Points on the way, close enough together to follow the bends. */
const steps = (a, b, every) => {
  const count = Math.max(1, Math.round(length(a, b) / every))
  return Array.from({ length: count }, (_, n) => mix(a, b, n / count))
}
const line = (a, b, every = 150) => [...steps(a, b, every), b].map(onEarth)
const ring = (shape, every = 150) => {
  const points = edges(shape).flatMap(([a, b]) => steps(a, b, every).map(onEarth))
  return [...points, points[0]]
}

/** Cuts a shape along the line through `at` in direction `way`: the parts left and right of it, and the cut. */
function cut(shape, at, way) {
  const side = ([x, y]) => (x - at[0]) * way[1] - (y - at[1]) * way[0]
  const parts = [[], []]
  const ends = []
  for (const [a, b] of edges(shape)) {
    const [before, after] = [side(a), side(b)]
    parts[before < 0 ? 0 : 1].push(a)
    if (before < 0 === after < 0) continue
    const end = mix(a, b, before / (before - after))
    ends.push(end)
    parts[0].push(end)
    parts[1].push(end)
  }
  return { parts, ends }
}

/** Across the longest edge, near its middle, not quite square. */
function halves(shape, slant) {
  const [[a, b]] = edges(shape).toSorted((one, two) => length(...two) - length(...one))
  const angle = Math.atan2(b[1] - a[1], b[0] - a[0]) + Math.PI / 2 + roll(-slant, slant)
  return cut(shape, mix(a, b, roll(0.42, 0.58)), [Math.cos(angle), Math.sin(angle)])
}

/** Every edge moved inwards; `undefined` where nothing is left. */
function inset(shape, by) {
  const centre = middle(shape)
  let left = shape
  for (const [a, b] of edges(shape)) {
    const far = length(a, b)
    if (far < 1) continue
    const way = [(b[0] - a[0]) / far, (b[1] - a[1]) / far]
    const inwards = (centre[0] - a[0]) * way[1] - (centre[1] - a[1]) * way[0] > 0 ? 1 : -1
    const at = [a[0] + way[1] * by * inwards, a[1] - way[0] * by * inwards]
    left = cut(left, at, way).parts[inwards > 0 ? 1 : 0]
    if (left.length < 3) return undefined
  }
  return left
}

const rounded = (shape, times = 3) =>
  times
    ? rounded(
        edges(shape).flatMap(([a, b]) => [mix(a, b, 0.25), mix(a, b, 0.75)]),
        times - 1,
      )
    : shape

// The town

const RIVER = [1050, 1290]
const SHORE = { west: RIVER[0] - 60, east: RIVER[1] + 60 }
/** The roads that cross the river, from south to north. */
const bridges = [flat(MARKET)[1], -2150, 0, 2500]
const banks = [
  [
    [SHORE.west, -7600],
    [SHORE.west, 5600],
    [-2600, 5300],
    [-4700, 3000],
    [-5400, -1800],
    [-4900, -5700],
    [-2600, -7900],
  ],
  [
    [SHORE.east, -6700],
    [3200, -6100],
    [4700, -3600],
    [5000, 600],
    [3900, 3900],
    [SHORE.east, 5100],
  ],
]

/** What is no block of houses: the piece of land at that place, as soon as it is small enough. */
const grounds = [
  { kind: 'park', name: 'Lake Park', at: [-1500, -1250], size: 900_000, lake: true },
  { kind: 'park', name: 'Rose Garden', at: [620, 900], size: 240_000 },
  { kind: 'park', name: 'Hill Park', at: [-3300, 1500], size: 620_000 },
  { kind: 'park', name: 'River Meadow', at: [1900, -1500], size: 420_000 },
  { kind: 'park', name: 'East Park', at: [3500, 1300], size: 420_000, lake: true },
  { kind: 'park', name: 'Old Orchard', at: [-3700, -4100], size: 420_000 },
  { kind: 'park', name: 'Palm Grove', at: [300, -5600], size: 420_000 },
  { kind: 'campus', name: 'University', at: [-700, 1700], size: 240_000 },
  { kind: 'campus', name: 'City Hospital', at: [-2700, -2700], size: 130_000 },
  { kind: 'campus', name: 'Central Station', at: [-600, -3500], size: 240_000 },
  { kind: 'campus', name: 'Stadium', at: [2600, -3300], size: 240_000 },
]

const roadNames =
  `Station Road,Market Road,Park Avenue,Temple Road,Lake Road,Airport Road,College Road,Mill Road,
Museum Road,Garden Road,Harbour Road,Palace Road,Hill Road,Fort Road,Victory Road,Liberty Avenue,Orchard Road,
Bazaar Road,Clock Tower Road,Library Road,Mango Avenue,Spice Lane,Tailor Street,Potter Street,Silver Street,
Lotus Street,Cotton Street,Peacock Lane,Banyan Street,Jasmine Lane,Kite Street,Lantern Street,Saffron Street,
Weaver Street,Cedar Street,Marble Street,Copper Lane,River Street,School Street,Tamarind Lane`
    .split(',')
    .map((name) => name.trim())

const districts = {
  'Old Town': [150, -650],
  'New Market': [-1900, 950],
  Riverside: [300, 2900],
  Lakeside: [-2500, -800],
  Northgate: [-1700, 3700],
  Hillview: [-3900, 600],
  Eastbank: [2500, 300],
  Fairfield: [2700, 2900],
  Southgate: [-900, -4600],
  'Palm Colony': [-3100, -5700],
  'Mill Quarter': [2400, -4700],
}

function town() {
  roll = dice(7)
  const found = {
    road: [],
    street: [],
    lane: [],
    park: [],
    campus: [],
    water: [],
    building: [],
    field: [],
    wood: [],
    place: [],
    track: [],
  }
  const add = (kind, type, coordinates, properties = {}) =>
    found[kind].push({ type: 'Feature', properties, geometry: { type, coordinates } })
  const put = (kind, shape, properties) => add(kind, 'Polygon', [ring(shape)], properties)
  let named = 0
  const road = (ends, size) => {
    if (ends.length < 2 || length(ends[0], ends[1]) < 30) return
    const name = length(ends[0], ends[1]) > 420 ? roadNames[named++ % roadNames.length] : undefined
    if (size === 'street') add('street', 'LineString', line(...ends), name && { name })
    else add('road', 'LineString', line(...ends), { size, name })
  }

  const houses = (block) => {
    const near = Math.min(...[[0, 0], flat(MARKET)].map((centre) => length(centre, middle(block))))
    const ground = near < 1050 && inset(block, 11)
    if (!ground) return
    const build = (lot) => {
      if (lot.length < 3) return
      if (area(lot) > 2300) return halves(lot, 0.05).parts.forEach(build)
      const walls = roll() > 0.12 && inset(lot, roll(2.5, 5))
      if (!walls || area(walls) < 160) return
      const height = Math.round(roll(4, 9) + (roll() > 0.7 ? roll(6, 34) * (1 - near / 1100) : 0))
      add('building', 'Polygon', [ring(walls, 1e4)], { height })
    }
    build(ground)
  }

  const settle = (land) => {
    if (land.length < 3) return
    const size = area(land)
    const ground = grounds.find(({ at, size: most }) => size < most && around(land, at))
    if (ground) {
      const { kind, name, lake } = ground
      const inside = inset(land, 14) ?? land
      put(kind, inside)
      if (lake) {
        const shore = rounded(inset(land, Math.sqrt(size) * 0.2) ?? land)
        put('water', shore)
      }
      return add('place', 'Point', onEarth(middle(land)), { kind, name })
    }
    if (size < (length(middle(land), [0, -1500]) < 2600 ? 26_000 : 44_000)) return houses(land)
    const { parts, ends } = halves(land, size > 600_000 ? 0.16 : 0.07)
    road(ends, size > 2_600_000 ? 'main' : size > 420_000 ? 'middle' : 'street')
    parts.forEach(settle)
  }

  for (const bank of banks) {
    put('field', bank, { kind: 'town' })
    let rest = bank
    const pieces = []
    for (const y of bridges) {
      const { parts } = cut(rest, [0, y], [1, 0.02])
      pieces.push(parts[1])
      rest = parts[0]
    }
    for (const piece of [...pieces, rest]) settle(piece)
    // The ring road, which ends at the river.
    for (const [a, b] of edges(bank)) {
      const shore = [a, b].every(([x]) => x === SHORE.west || x === SHORE.east)
      add(
        'road',
        'LineString',
        line(a, b, 100),
        shore ? { size: 'middle', name: 'River Walk' } : { size: 'main', name: 'Ring Road' },
      )
    }
  }
  for (const [n, y] of bridges.entries())
    add('road', 'LineString', line([-26_000, y - 520], [26_000, y + 520], 200), {
      size: n % 2 ? 'main' : 'highway',
      name: ['Market Road', 'Lake Road', 'Station Road', 'Fort Road'][n],
    })
  add('road', 'LineString', line([-2550, -26_000], [-2250, 26_000], 200), {
    size: 'highway',
    name: 'Coast Highway',
  })
  add('track', 'LineString', line([-400, -26_000], [-760, 1300], 200))
  add('track', 'LineString', line([-760, 1300], [26_000, 9000], 200))

  const river = edges([
    [RIVER[0], -26_000],
    [RIVER[0], 26_000],
    [RIVER[1], 26_000],
    [RIVER[1], -26_000],
  ])
  add('water', 'Polygon', [river.flatMap(([a, b]) => line(a, b, 100))])
  const countryside = (land) => {
    if (land.length < 3) return
    if (area(land) > 5_000_000) {
      const { parts, ends } = halves(land, 0.25)
      if (area(land) > 40_000_000 && ends.length === 2) add('lane', 'LineString', line(...ends, 400))
      return parts.forEach(countryside)
    }
    const kind = roll()
    if (kind > 0.82) add('wood', 'Polygon', [ring(rounded(inset(land, 160) ?? land, 2), 600)])
    else if (kind > 0.4)
      add('field', 'Polygon', [ring(inset(land, 25) ?? land, 600)], { kind: kind > 0.6 ? 'green' : 'corn' })
  }
  countryside([
    [-26_000, -26_000],
    [26_000, -26_000],
    [26_000, 26_000],
    [-26_000, 26_000],
  ])

  for (const [name, at] of Object.entries(districts))
    add('place', 'Point', onEarth(at), { kind: 'district', name })
  return found
}

/** A map style as any map service hands one out, but with the data inside. */
export function townStyle() {
  const sources = Object.entries(town()).map(([kind, features]) => [
    kind,
    { type: 'geojson', data: { type: 'FeatureCollection', features } },
  ])
  return {
    version: 8,
    name: 'Our town',
    center: CENTRE,
    zoom: 12,
    sources: Object.fromEntries(sources),
    layers,
  }
}
