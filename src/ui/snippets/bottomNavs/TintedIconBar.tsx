import { useSignal } from '@preact/signals'
import type { NavItem } from './navItems'

/** Icons without labels. The selected one is tinted. */
export function TintedIconBar({ items }: { items: readonly NavItem[] }) {
  const selectedIndex = useSignal(0)
  return (
    <nav class="flex h-[9dvh] min-h-57 overflow-hidden rounded-20 bg-white text-24 text-[#74777c]">
      {items.map(({ label, icon: Icon }, index) => (
        <button
          key={label}
          type="button"
          aria-label={label}
          aria-current={index === selectedIndex.value}
          class="ink flex flex-1 items-center justify-center transition-colors aria-[current=true]:text-primary"
          onClick={() => {
            selectedIndex.value = index
          }}
        >
          <Icon />
        </button>
      ))}
    </nav>
  )
}
