import { type Signal, useSignal, useSignalEffect } from '@preact/signals'
import { useEffect, useRef } from 'preact/hooks'
import { screenSize } from '@/toolkit/device/screen'
import { createWait } from '@/toolkit/motion/wait'
import { useOnTop } from '@/toolkit/pages/navigation'
import { TintedIcon } from '@/toolkit/pictures/TintedIcon'
import type { LiveMap } from './liveMap'
import { MapTools } from './MapTools'
import { cars, fromCentre, markers, route, routeLines } from './places'

/** Delay in ms before the live map is created, so that page transitions have ended by then. */
const MAP_DELAY_MS = 500

/**
 * The live map that was opened last. Each new map closes the previous one: the page stack may contain several home
 * pages, but browsers allow only a few WebGL contexts.
 */
let lastMap: Signal<LiveMap | undefined> | undefined

function close(map = lastMap) {
  map?.peek()?.close()
  if (map) map.value = undefined
}

/** Shows a still picture of the town until the live map is rendered on top of it. Without WebGL, the picture stays. */
export function TownMap() {
  const container = useRef<HTMLDivElement>(null)
  const map = useSignal<LiveMap | undefined>(undefined)
  const isOnTop = useOnTop()
  /** Whether the compass and the toolbar are shown. */
  const check = useSignal(false)
  useSignalEffect(() => {
    // When this home page is covered, its map stays open until a newer home page in the stack opens a map.
    if (!isOnTop.value || map.peek()) return
    const { wait, end } = createWait()
    wait(MAP_DELAY_MS)
      .then(() => import('./liveMap'))
      .then(({ openMap }) =>
        // If the page was closed or covered during the import, `wait(0)` never resolves, and no map is opened.
        wait(0).then(() => {
          if (!container.current) return
          close()
          map.value = openMap(container.current)
          lastMap = map
        }),
      )
      .catch(() => {}) // no WebGL, or no connection
    return end
  })
  useEffect(() => () => close(map), [])
  const toggle = () => {
    check.value = !check.value
    console.log(check.value)
  }
  return (
    <div class="corner relative h-[65dvh] overflow-hidden bg-[#eae6dc] sideways:h-[85dvh] sideways:grow">
      <StillMap />
      <div
        ref={container}
        class={`absolute! inset-0 transition-opacity duration-300 ${map.value?.isLoaded.value ? '' : 'pointer-events-none opacity-0'}`}
      />
      {check.value && map.value && <MapTools map={map.value} />}
      <button
        type="button"
        aria-label="Map tools"
        aria-expanded={check.value}
        class="ink absolute right-30 top-[min(57dvh,65dvh-56px)] flex size-48 -translate-y-4 items-center justify-center rounded-full bg-primary text-white elevation-6"
        onClick={toggle}
      >
        <TintedIcon src="assets/images/fullApps/cabrova/add.location.svg" class="size-26" />
      </button>
    </div>
  )
}

/** The still map. It is centred like the live map's first view, so that nothing jumps when the live map appears. */
function StillMap() {
  const [start, end] = markers.map(fromCentre) as [Spot, Spot]
  const points = route
    .map(fromCentre)
    .map(({ x, y }) => `${x},${y}`)
    .join(' ')
  const { width } = screenSize.value
  const picture =
    width > 640
      ? { file: 'assets/maps/cabrova/town_wide.webp', width: 1440, height: 900 }
      : { file: 'assets/maps/cabrova/town.webp', width: 640, height: 880 }
  return (
    <svg
      viewBox={`${-picture.width / 2} ${-picture.height / 2} ${picture.width} ${picture.height}`}
      preserveAspectRatio="xMidYMid slice"
      class="absolute top-1/2 left-1/2 min-h-full min-w-full -translate-1/2"
      style={`width:${picture.width}px;height:${picture.height}px`}
      aria-hidden="true"
    >
      <image
        href={picture.file}
        x={-picture.width / 2}
        y={-picture.height / 2}
        width={picture.width}
        height={picture.height}
      />
      {routeLines.map(({ width, colour }) => (
        <polyline
          key={colour}
          points={points}
          fill="none"
          stroke={colour}
          stroke-width={width}
          stroke-linejoin="round"
        />
      ))}
      {cars.map((car) => {
        const { x, y } = fromCentre(car)
        return (
          <image
            key={car.kind}
            href={car.picture}
            width="23"
            height="40"
            transform={`translate(${x} ${y}) rotate(${car.heading}) translate(-11.5 -20)`}
          />
        )
      })}
      {[start, end].map(({ x, y }) => (
        <image key={y} href="assets/maps/cabrova/pin.svg" x={x - 15} y={y - 40} width="30" height="40" />
      ))}
    </svg>
  )
}

type Spot = ReturnType<typeof fromCentre>
