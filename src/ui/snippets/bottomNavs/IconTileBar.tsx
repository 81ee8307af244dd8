import { useSignal } from '@preact/signals'
import type { NavItem } from './navItems'

/** Icons without labels. The selected one is white on a coloured tile. */
export function IconTileBar({ items }: { items: readonly NavItem[] }) {
  const selectedIndex = useSignal(0)
  return (
    <nav class="flex h-[9dvh] min-h-57 overflow-hidden rounded-20 bg-white text-24 text-[#74777c]">
      {items.map(({ label, icon: Icon }, index) => (
        <button
          key={label}
          type="button"
          aria-label={label}
          aria-current={index === selectedIndex.value}
          class="group ink flex flex-1 items-center justify-center"
          onClick={() => {
            selectedIndex.value = index
          }}
        >
          <span class="flex h-[5dvh] min-h-32 w-[10vw] items-center justify-center rounded-10 transition-colors group-aria-[current=true]:bg-primary group-aria-[current=true]:text-white">
            <Icon />
          </span>
        </button>
      ))}
    </nav>
  )
}
