import { useComputed, useSignal } from '@preact/signals'
import { Pager, usePager } from '@/toolkit/controls/Pager'
import { Parallax, ScrollArea } from '@/toolkit/controls/ScrollArea'
import { TabStrip } from '@/toolkit/controls/TabStrip'

const dishes = ['Pasta', 'Pizza', 'Soup', 'Ice']
const HEADER_HEIGHT = 250

/** A collapsing header, a sticky app bar, sticky tabs and lists of different lengths, all in one scroll container. */
export function TabPagesCase() {
  const offset = useSignal(0)
  const pulled = useSignal(0)
  const pager = usePager(dishes.length)
  const collapsed = useComputed(() => offset.value >= HEADER_HEIGHT - 56)
  return (
    <ScrollArea offset={offset} pulled={pulled} class="size-full bg-background">
      <header
        class={`sticky top-0 z-2 -mb-56 flex h-56 items-center px-16 text-20 transition ${collapsed.value ? 'bg-background text-primary' : 'text-white'}`}
      >
        {collapsed.value ? 'Restaurant' : ''}{' '}
        {useComputed(() => `${Math.round(offset.value)}, pulled ${Math.round(pulled.value)}`)}
      </header>
      <Parallax class="h-250">
        <div class="flex size-full items-center justify-center bg-linear-to-br from-primary to-black text-33 text-white">
          Restaurant
        </div>
      </Parallax>
      <TabStrip
        tabs={dishes}
        chosen={pager.chosen}
        position={pager.position}
        class="sticky top-56 z-1 bg-background"
        // A fractional height, to test that the lists keep their scroll positions despite rounding.
        tabClass="h-48.25 grow basis-0 text-center text-black/60 transition-colors aria-selected:text-primary"
      />
      <Pager pager={pager} autoHeight offscreenPageLimit={1}>
        {(page) => (
          <ul>
            {Array.from({ length: page === 2 ? 3 : 30 }, (_, row) => (
              <li key={row} class="border-b border-black/10 p-16">
                {dishes[page]} {row + 1}
              </li>
            ))}
          </ul>
        )}
      </Pager>
    </ScrollArea>
  )
}
