export interface Place {
  latitude: number
  longitude: number
}

/** Two markers on the map, and the line between them. */
export const markers: readonly [Place, Place] = [
  { latitude: 23.242001, longitude: 69.666931 },
  { latitude: 23.19909, longitude: 69.645 },
]

/** Who waits nearby; `heading` in degrees from north. */
export const cars = [
  { kind: 'economy', latitude: 23.255, longitude: 69.6459, heading: 12 },
  { kind: 'standart', latitude: 23.2432, longitude: 69.6793, heading: 268 },
  { kind: 'deluxe', latitude: 23.2323, longitude: 69.6725, heading: 90 },
].map((car) => ({ ...car, picture: `assets/maps/cabrova/car_${car.kind}.webp` }))

/** What the map shows first: as much as other maps do at zoom 13, for its tiles are twice as wide. */
export const startCamera = { target: markers[0], zoom: 12 }

const TILE = 512

/** How far a place lies from the middle of the first view, in px. */
export function fromCentre({ latitude, longitude }: Place) {
  const world = TILE * 2 ** startCamera.zoom
  const north = (degrees: number) => Math.log(Math.tan(Math.PI / 4 + (degrees * Math.PI) / 360))
  return {
    x: ((longitude - startCamera.target.longitude) / 360) * world,
    y: ((north(startCamera.target.latitude) - north(latitude)) / (2 * Math.PI)) * world,
  }
}
