import { type ReadonlySignal, useComputed, useSignal } from '@preact/signals'
import { useRef } from 'preact/hooks'
import { BackButton } from '@/toolkit/controls/BackButton'
import { Pager, usePager } from '@/toolkit/controls/Pager'
import { Parallax, ScrollArea } from '@/toolkit/controls/ScrollArea'
import { TabStrip } from '@/toolkit/controls/TabStrip'
import { part } from '@/toolkit/motion/curves'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { Badge, RatingBadge } from '../shared/parts'
import { Picture } from '../shared/pictures'
import { ItemCards } from './ItemCards'
import { itemlist } from './items'
import type { Restaurant } from './restaurants'

const tabs = ['Pasta', 'Pizza', 'Snacks', 'Drinks', 'Burrito', 'Sandwitch'] // sic

/** Scroll distance in px after which the header has collapsed to a bar. */
const COLLAPSE = 250 - 56

/** A restaurant's page: a picture that collapses to a bar when scrolled, sticky tabs, and the menu. */
export function RestaurantDetail({ restaurant }: { restaurant: Restaurant }) {
  const offset = useSignal(0)
  const collapsed = useComputed(() => offset.value >= COLLAPSE)
  const veil = useComputed(() => `opacity:${part(offset.value, 0.6 * COLLAPSE, COLLAPSE)}`)
  const pager = usePager(tabs.length)
  return (
    <ScrollArea offset={offset} class="size-full border-x-0">
      <CollapsedBar name={restaurant.name} collapsed={collapsed.value} />
      <Parallax class="h-[calc(250px+var(--top-inset))]">
        <Header restaurant={restaurant} />
        <div class="absolute inset-0 bg-background" style={veil} />
      </Parallax>
      <TabStrip
        tabs={tabs}
        chosen={pager.chosen}
        class="safe-sides sticky top-[calc(56px+var(--top-inset))] z-1 bg-background"
        tabClass="px-18 py-14 text-15 font-medium text-[#a1a1a1] transition-[color] aria-selected:text-primary"
        lineClass="hidden"
      />
      <Pager pager={pager} autoHeight label="Menu">
        {(tab) => <Menu distance={pager.distances[tab] as ReadonlySignal<number>} />}
      </Pager>
    </ScrollArea>
  )
}

/** The bar at the top of the page. Until the picture has collapsed, only the bar's back button is visible. */
function CollapsedBar({ name, collapsed }: { name: string; collapsed: boolean }) {
  useStatusBar(collapsed ? 'dark' : 'light')
  return (
    <header
      class={`safe-sides sticky top-0 z-2 -mb-[calc(56px+var(--top-inset))] flex h-[calc(56px+var(--top-inset))] items-center gap-4 pt-(--top-inset) transition-colors ${collapsed ? 'bg-background' : ''}`}
    >
      <BackButton
        class={`mx-8 size-40! rounded-10! transition-colors ${collapsed ? 'text-primary' : 'bg-secondary/50 text-white drop-shadow-[0_0_3px_#0008]'}`}
      />
      <p class={`title-large truncate text-primary transition-opacity ${collapsed ? '' : 'opacity-0'}`}>
        {name}
      </p>
    </header>
  )
}

const Header = ({ restaurant }: { restaurant: Restaurant }) => (
  <div class="relative size-full">
    <Picture name={restaurant.image} class="size-full" />
    <div class="absolute inset-0 bg-black/50" />
    <div class="absolute inset-x-32 top-[calc(64px+var(--top-inset))] text-center text-balance text-white">
      <h1 class="text-33/38">{restaurant.name}</h1>
      <p class="pt-8 text-18/23">{restaurant.address}</p>
    </div>
    <Badge class="absolute start-[calc(16px+var(--start-inset))] bottom-14 rounded-20">
      Delivery: {restaurant.deliveryTime}
    </Badge>
    <RatingBadge of={restaurant} class="absolute end-[calc(16px+var(--end-inset))] bottom-14 rounded-20" />
  </div>
)

/**
 * The menu, which is the same in every tab. It is first rendered when the user is less than two tabs away, and then
 * stays mounted, which keeps its scroll position.
 */
function Menu({ distance }: { distance: ReadonlySignal<number> }) {
  const wasNear = useRef(false)
  const isRendered = useComputed(() => {
    wasNear.current ||= Math.abs(distance.value) < 2
    return wasNear.current
  })
  return (
    isRendered.value && (
      <ItemCards
        items={itemlist}
        plusLabel="Add"
        class="safe-sides grid grid-cols-[repeat(auto-fill,minmax(min(40%,200px),1fr))] gap-14 px-14 pt-6 pb-[calc(20px+var(--bottom-inset))]"
        pictureClass="h-122"
      />
    )
  )
}
