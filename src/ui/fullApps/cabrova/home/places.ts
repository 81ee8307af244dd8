export interface Place {
  latitude: number
  longitude: number
}

/** The start and the end of the route, marked by pins on the map. */
export const markers: readonly [Place, Place] = [
  { latitude: 23.242001, longitude: 69.666931 },
  { latitude: 23.19909, longitude: 69.645 },
]

/** The route along the town's streets, from one marker to the other. Each point is [longitude, latitude]. */
const streetPoints = [
  [69.66693, 23.242],
  [69.66167, 23.24113],
  [69.66085, 23.23849],
  [69.66015, 23.23588],
  [69.65943, 23.23197],
  [69.65917, 23.22936],
  [69.65891, 23.22276],
  [69.65632, 23.22229],
  [69.65066, 23.22103],
  [69.6507, 23.21858],
  [69.65061, 23.21613],
  [69.64993, 23.20865],
  [69.64977, 23.20607],
  [69.64982, 23.20208],
  [69.65012, 23.19935],
  [69.64692, 23.19906],
  [69.64508, 23.19882],
]

export const route: readonly Place[] = [
  markers[0],
  ...streetPoints.map(([longitude = 0, latitude = 0]) => ({ longitude, latitude })),
  markers[1],
]

/** The route is a black line on top of a wider white one, which sets it off from the map's street names. */
export const routeLines = [
  { width: 10, colour: 'white' },
  { width: 5, colour: 'black' },
] as const

/** The taxis nearby. `heading` is in degrees from north. */
export const cars = [
  { kind: 'economy', latitude: 23.255, longitude: 69.6459, heading: 12 },
  { kind: 'standart', latitude: 23.2432, longitude: 69.6793, heading: 268 },
  { kind: 'deluxe', latitude: 23.2323, longitude: 69.6725, heading: 90 },
].map((car) => ({ ...car, picture: `assets/maps/cabrova/car_${car.kind}.webp` }))

/** The map's first view. The tiles are 512 px wide, so zoom 12 equals zoom 13 on maps with the usual 256 px tiles. */
export const startCamera = { target: markers[0], zoom: 12 }

const TILE_SIZE = 512

/** Returns the position of a place relative to the centre of the map's first view, in px. */
export function fromCentre({ latitude, longitude }: Place) {
  const worldSize = TILE_SIZE * 2 ** startCamera.zoom
  const mercatorY = (degrees: number) => Math.log(Math.tan(Math.PI / 4 + (degrees * Math.PI) / 360))
  return {
    x: ((longitude - startCamera.target.longitude) / 360) * worldSize,
    y: ((mercatorY(startCamera.target.latitude) - mercatorY(latitude)) / (2 * Math.PI)) * worldSize,
  }
}
