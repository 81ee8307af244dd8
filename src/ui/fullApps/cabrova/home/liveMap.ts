import 'maplibre-gl/dist/maplibre-gl.css'
import { type ReadonlySignal, signal } from '@preact/signals'
import { Map as MapView, Marker, setWorkerUrl } from 'maplibre-gl'
import workerUrl from 'maplibre-gl/dist/maplibre-gl-worker.mjs?worker&url'
import { cars, markers, type Place, route, routeLines, startCamera } from './places'

setWorkerUrl(workerUrl)

/** Style URL of a map service. If it is not set, the map shows an invented town whose data is part of the app. */
const serviceStyle: string | undefined = import.meta.env.VITE_MAP_STYLE
const OWN_TOWN = 'assets/maps/cabrova/town.json'

export interface LiveMap {
  /** Whether the map has loaded. Until then, it is hidden. */
  readonly isLoaded: ReadonlySignal<boolean>
  /** The compass direction at the top of the map, in degrees from north. */
  readonly bearing: ReadonlySignal<number>
  faceNorth(): void
  showRoute(): void
  showBuildings(): void
  close(): void
}

const lngLat = ({ longitude, latitude }: Place): [number, number] => [longitude, latitude]
const start = lngLat(markers[0])
const end = lngLat(markers[1])

/** Opens a map that the user can pan, zoom, rotate and tilt. Throws if the browser has no WebGL. */
export function openMap(container: HTMLElement): LiveMap {
  const map = new MapView({
    container,
    style: serviceStyle || new URL(OWN_TOWN, document.baseURI).href,
    center: start,
    zoom: startCamera.zoom,
    maxPitch: 60,
    attributionControl: serviceStyle ? { compact: true } : false,
  })
  const isLoaded = signal(false)
  const bearing = signal(0)
  map.once('load', () => {
    drawCars(map)
    drawRoute(map)
    isLoaded.value = true
  })
  map.on('rotate', () => {
    bearing.value = map.getBearing()
  })
  return {
    isLoaded,
    bearing,
    faceNorth: () => map.easeTo({ bearing: 0, pitch: 0 }),
    // `fitBounds` expects the south-western corner first, which is the end of the route.
    showRoute: () => map.fitBounds([end, start], { padding: 70, pitch: 0 }),
    showBuildings: () => map.flyTo({ center: start, zoom: 15.5, pitch: 55, bearing: -20 }),
    close: () => map.remove(),
  }
}

function drawRoute(map: MapView) {
  map.addSource('route1', {
    type: 'geojson',
    data: {
      type: 'Feature',
      properties: {},
      geometry: { type: 'LineString', coordinates: route.map(lngLat) },
    },
  })
  for (const { width, colour } of routeLines)
    map.addLayer({
      id: `route1 ${colour}`,
      source: 'route1',
      type: 'line',
      layout: { 'line-join': 'round' },
      paint: { 'line-width': width, 'line-color': colour },
    })
  for (const place of [start, end])
    new Marker({ element: picture('assets/maps/cabrova/pin.svg', 30), anchor: 'bottom' })
      .setLngLat(place)
      .addTo(map)
}

function drawCars(map: MapView) {
  for (const car of cars)
    new Marker({
      element: picture(car.picture, 23),
      rotation: car.heading,
      rotationAlignment: 'map',
      pitchAlignment: 'map',
    })
      .setLngLat(lngLat(car))
      .addTo(map)
}

function picture(file: string, width: number) {
  const image = new Image(width, 40)
  image.src = file
  image.alt = ''
  return image
}
