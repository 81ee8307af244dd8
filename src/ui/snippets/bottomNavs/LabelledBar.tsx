import { useSignal } from '@preact/signals'
import type { NavItem } from './navItems'

/** Icons with labels. The selected icon and its label are tinted. */
export function LabelledBar({ items }: { items: readonly NavItem[] }) {
  const selectedIndex = useSignal(0)
  return (
    <nav class="flex h-[9dvh] min-h-57 overflow-hidden rounded-20 bg-white text-12 text-[#74777c]">
      {items.map(({ label, icon: Icon }, index) => (
        <button
          key={label}
          type="button"
          aria-current={index === selectedIndex.value}
          class="ink flex w-1/5 flex-col items-center justify-center gap-2 transition-colors aria-[current=true]:text-primary"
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
