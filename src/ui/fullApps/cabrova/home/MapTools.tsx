import { useComputed } from '@preact/signals'
import { IconButton } from '@/toolkit/controls/IconButton'
import BuildingsIcon from '~icons/ic/baseline-location-city'
import RouteIcon from '~icons/ic/baseline-route'
import type { LiveMap } from './liveMap'

/** A compass, and two buttons: one shows the whole route, the other the buildings around the route's start. */
export function MapTools({ map }: { map: LiveMap }) {
  const needle = useComputed(() => `transform:rotate(${-map.bearing.value}deg)`)
  return (
    <>
      <IconButton
        label="Compass"
        class="absolute! right-20 top-20 bg-white elevation-3"
        onTap={map.faceNorth}
      >
        <svg viewBox="0 0 24 24" class="size-30" style={needle} aria-hidden="true">
          <path fill="#e31212" d="M12 2l4 10H8z" />
          <path fill="#b8bcc2" d="M12 22L8 12h8z" />
        </svg>
      </IconButton>
      <div
        role="toolbar"
        aria-label="Views"
        class="absolute right-90 top-[min(57dvh,65dvh-56px)] flex -translate-y-4 rounded-full bg-white text-on-primary elevation-3"
      >
        <IconButton label="Whole way" onTap={map.showRoute}>
          <RouteIcon />
        </IconButton>
        <IconButton label="Buildings" onTap={map.showBuildings}>
          <BuildingsIcon />
        </IconButton>
      </div>
    </>
  )
}
