import { useSignal } from '@preact/signals'
import type { NavItem } from './navItems'

/** The selected icon grows into a pill with its label, and the others move aside. */
export function GrowingPillBar({ items }: { items: readonly NavItem[] }) {
  const selectedIndex = useSignal(0)
  return (
    <nav class="flex h-[9dvh] min-h-57 overflow-hidden rounded-20 bg-white text-24 text-[#74777c] contain-layout">
      {items.map(({ label, icon: Icon }, index) => (
        <button
          key={label}
          type="button"
          aria-label={label}
          aria-current={index === selectedIndex.value}
          class="group ink flex flex-1 items-center justify-center transition-[flex-grow] aria-[current=true]:grow-2"
          onClick={() => {
            selectedIndex.value = index
          }}
        >
          <span class="flex h-[4dvh] min-h-25 w-24 items-center overflow-hidden rounded-5 transition-all group-aria-[current=true]:w-[23vw] group-aria-[current=true]:bg-[#e1e1fa] group-aria-[current=true]:text-primary">
            <span class="flex flex-1 justify-center">
              <Icon class="shrink-0" />
            </span>
            <span dir="auto" class="w-0 truncate text-12 transition-all group-aria-[current=true]:w-1/2">
              {label}
            </span>
          </span>
        </button>
      ))}
    </nav>
  )
}
