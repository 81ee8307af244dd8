// Generates the map of a small town: a map style that includes its data, so that it needs no tile server and no API
// key.
import {
  area,
  CENTRE,
  contains,
  cut,
  edges,
  halves,
  inset,
  length,
  line,
  middle,
  PER_DEGREE,
  random,
  resetRandom,
  ring,
  rounded,
  toLngLat,
  unbend,
} from './shapes.mjs'
import { layers } from './townLook.mjs'

/** The position of the second marker on the taxi app's map. The first one is at the centre. */
const MARKET = unbend([(69.645 - CENTRE[0]) * PER_DEGREE[0], (23.19909 - CENTRE[1]) * PER_DEGREE[1]])

const RIVER = [1050, 1290]
const SHORE = { west: RIVER[0] - 60, east: RIVER[1] + 60 }
/** The y positions of the roads that cross the river, from south to north. */
const bridges = [MARKET[1], -2150, 0, 2500]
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

/**
 * Parks and campuses, which have no houses. `settle` keeps cutting the land into smaller pieces. The piece that
 * contains `at` becomes the park or campus as soon as it is smaller than `size`, in m².
 */
const openAreas = [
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
  'Old Town': [600, -650],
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

/** The map's features, grouped by the source names that the layers in townLook.mjs refer to. */
const features = {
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
  features[kind].push({ type: 'Feature', properties, geometry: { type, coordinates } })
const addLine = (kind, points, properties) => add(kind, 'LineString', points, properties)
const addArea = (kind, outline, properties) => add(kind, 'Polygon', [outline], properties)
const addPlace = (kind, name, at) => add('place', 'Point', toLngLat(at), { kind, name })

/** Cuts the land in half recursively. The cuts become streets, and the smallest pieces become blocks of houses. */
function settle(land) {
  if (land.length < 3) return
  const size = area(land)
  const openArea = openAreas.find(({ at, size: limit }) => size < limit && contains(land, at))
  if (openArea) return addOpenArea(openArea, land)
  const downtown = length(middle(land), [0, -1500]) < 2600
  if (size < (downtown ? 26_000 : 44_000)) return build(land)
  const { parts, ends } = halves(land, size > 600_000 ? 0.16 : 0.07)
  addStreet(ends, size > 2_600_000 ? 'main' : size > 420_000 ? 'middle' : 'street')
  parts.forEach(settle)
}

function addOpenArea({ kind, name, lake }, land) {
  addArea(kind, ring(inset(land, 14) ?? land))
  if (lake) addArea('water', ring(rounded(inset(land, Math.sqrt(area(land)) * 0.2) ?? land)))
  addPlace(kind, name, middle(land))
}

let nameIndex = 0
function addStreet(ends, size) {
  if (ends.length < 2 || length(...ends) < 30) return
  const name = length(...ends) > 420 ? roadNames[nameIndex++ % roadNames.length] : undefined
  if (size === 'street') addLine('street', line(...ends), name && { name })
  else addLine('road', line(...ends), { size, name })
}

/** Adds houses, but only near the two markers. Elsewhere, nobody zooms in far enough to see them. */
function build(block) {
  const distance = Math.min(length([0, 0], middle(block)), length(MARKET, middle(block)))
  const plot = distance < 1050 && inset(block, 11)
  if (plot) divide(plot, distance)
}

function divide(lot, distance) {
  if (lot.length < 3) return
  if (area(lot) > 2300) {
    for (const part of halves(lot, 0.05).parts) divide(part, distance)
    return
  }
  const walls = random() > 0.12 && inset(lot, random(2.5, 5))
  if (!walls || area(walls) < 160) return
  const height = Math.round(random(4, 9) + (random() > 0.7 ? random(6, 34) * (1 - distance / 1100) : 0))
  addArea('building', ring(walls, 1e4), { height })
}

/** Builds the town on one side of the river, between the roads that cross the bridges. */
function settleBank(bank) {
  addArea('field', ring(bank), { kind: 'town' })
  let rest = bank
  const pieces = bridges.map((y) => {
    const [north, south] = cut(rest, [0, y], [1, 0.02]).parts
    rest = north
    return south
  })
  for (const piece of [...pieces, rest]) settle(piece)
  for (const [a, b] of edges(bank)) {
    const alongRiver = [a, b].every(([x]) => x === SHORE.west || x === SHORE.east)
    const road = alongRiver ? { size: 'middle', name: 'River Walk' } : { size: 'main', name: 'Ring Road' }
    addLine('road', line(a, b, 100), road)
  }
}

/** How far the map's data extends from the centre in each direction, in metres. */
const EXTENT = 26_000

function addRoadsAndRiver() {
  const names = ['Market Road', 'Lake Road', 'Station Road', 'Fort Road']
  for (const [n, y] of bridges.entries())
    addLine('road', line([-EXTENT, y - 520], [EXTENT, y + 520], 200), {
      size: n % 2 ? 'main' : 'highway',
      name: names[n],
    })
  addLine('road', line([-2550, -EXTENT], [-2250, EXTENT], 200), { size: 'highway', name: 'Coast Highway' })
  addLine('track', line([-400, -EXTENT], [-760, 1300], 200))
  addLine('track', line([-760, 1300], [EXTENT, 9000], 200))
  const [west, east] = RIVER
  const shores = [
    [west, -EXTENT],
    [west, EXTENT],
    [east, EXTENT],
    [east, -EXTENT],
  ]
  addArea(
    'water',
    edges(shores).flatMap(([a, b]) => line(a, b, 100)),
  )
}

/** Adds fields, woods and the lanes between them. The town is drawn on top of them. */
function farm(land) {
  if (land.length < 3) return
  if (area(land) > 5_000_000) {
    const { parts, ends } = halves(land, 0.25)
    if (area(land) > 40_000_000 && ends.length === 2) addLine('lane', line(...ends, 400))
    return parts.forEach(farm)
  }
  const kind = random()
  if (kind > 0.82) addArea('wood', ring(rounded(inset(land, 160) ?? land, 2), 600))
  else if (kind > 0.4)
    addArea('field', ring(inset(land, 25) ?? land, 600), { kind: kind > 0.6 ? 'green' : 'corn' })
}

/** Returns the town's map as a MapLibre style that includes the map data. */
export function townStyle() {
  resetRandom()
  nameIndex = 0
  for (const found of Object.values(features)) found.length = 0
  banks.forEach(settleBank)
  addRoadsAndRiver()
  farm([
    [-EXTENT, -EXTENT],
    [EXTENT, -EXTENT],
    [EXTENT, EXTENT],
    [-EXTENT, EXTENT],
  ])
  for (const [name, at] of Object.entries(districts)) addPlace('district', name, at)

  const sources = Object.entries(features).map(([kind, found]) => [
    kind,
    { type: 'geojson', data: { type: 'FeatureCollection', features: [...found] } },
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
