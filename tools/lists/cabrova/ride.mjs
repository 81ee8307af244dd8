// The map of the taxi ride: the route along the town's streets, with the taxi on it.
import { townStyle } from '../../lib/town/town.mjs'

const INK = '#212121'

/** The ride's route: along College Road, then Airport Road, then Station Road. */
const route = [
  [69.66895, 23.24463],
  [69.6667, 23.24454],
  [69.66519, 23.24448],
  [69.66496, 23.24396],
  [69.66439, 23.24272],
  [69.66382, 23.24148],
  [69.66277, 23.2413],
  [69.66173, 23.24113],
]
const end = route.at(-1)

const ZOOM = 13.6
/**
 * A map with the ride's destination at 50 % of the width and 70 % of the height. The pages position the picture by that
 * point.
 */
export const rideMap = (width, height) => {
  const pixel = 360 / (512 * 2 ** ZOOM) / 2
  const up = 0.2 * height * pixel * Math.cos((end[1] * Math.PI) / 180)
  return { style: rideStyle, size: [width, height], center: [end[0], end[1] + up], zoom: ZOOM }
}

const CAR = 84
/** The taxi during the ride: seen from above, halfway along Airport Road. */
export const taxi = (width, height) => {
  const { center } = rideMap(width, height)
  const [from, position, to] = route.slice(3, 6)
  const pixel = 360 / (512 * 2 ** ZOOM) / 2
  const north = Math.cos((end[1] * Math.PI) / 180)
  return {
    from: 'sets/cars/top-taxi.webp',
    turn: (Math.atan2((to[0] - from[0]) * north, to[1] - from[1]) * 180) / Math.PI,
    fill: 1,
    at: [
      width / 2 + (position[0] - center[0]) / pixel - CAR / 2,
      height / 2 - (position[1] - center[1]) / (pixel * north) - CAR / 2,
      CAR,
      CAR,
    ],
  }
}

const feature = (type, coordinates) => ({
  type: 'geojson',
  data: { type: 'Feature', properties: {}, geometry: { type, coordinates } },
})
const routeLine = (id, color, width) => ({
  id,
  source: 'way',
  type: 'line',
  layout: { 'line-cap': 'round', 'line-join': 'round' },
  paint: { 'line-color': color, 'line-width': width },
})
const routeEnd = (source, color) => ({
  id: source,
  source,
  type: 'circle',
  paint: {
    'circle-color': color,
    'circle-radius': 6.5,
    'circle-stroke-color': INK,
    'circle-stroke-width': 4.5,
  },
})

/** Whether the route runs along a street. If so, the street's name is hidden: it would show through the route. */
function isOnRoute({ geometry }) {
  const corners = route.slice(1, -1).map(String)
  return (
    geometry.type === 'LineString' &&
    geometry.coordinates.some((position) => corners.includes(String(position)))
  )
}

function rideStyle() {
  const town = townStyle()
  for (const street of town.sources.road.data.features)
    if (isOnRoute(street) && street.properties.size !== 'highway') street.properties.name = undefined
  return {
    ...town,
    sources: {
      ...town.sources,
      way: feature('LineString', route),
      start: feature('Point', route[0]),
      end: feature('Point', end),
    },
    layers: [
      ...town.layers,
      routeLine('way, edge', '#ffffff', 9),
      routeLine('way', INK, 5.5),
      routeEnd('start', '#ffffff'),
      routeEnd('end', '#F4C90F'),
    ],
  }
}
