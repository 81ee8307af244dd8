import { useSignal } from '@preact/signals'
import type { NavItem } from './navItems'

/** Tabs of equal width. A coloured background slides behind the selected one. */
export function FilledTabBar({ items }: { items: readonly NavItem[] }) {
  const selectedIndex = useSignal(0)
  return (
    <nav class="relative flex h-[9dvh] min-h-57 overflow-hidden rounded-20 bg-white text-12 font-medium text-[#74777c]">
      <span
        // The outline makes the background slightly larger than a tab, or a white line would show beside the last tab.
        class="absolute inset-y-0 start-0 bg-primary outline outline-primary transition-transform duration-300"
        style={`width:${100 / items.length}%;transform:translateX(calc(var(--forward) * ${selectedIndex.value * 100}%))`}
      />
      {items.map(({ label, icon: Icon }, index) => (
        <button
          key={label}
          type="button"
          aria-current={index === selectedIndex.value}
          class="ink flex min-w-0 flex-1 flex-col items-center justify-center gap-5 transition-colors duration-300 aria-[current=true]:text-white"
          onClick={() => {
            selectedIndex.value = index
          }}
        >
          <Icon class="text-24" />
          {label}
        </button>
      ))}
    </nav>
  )
}
