import { useSignal } from '@preact/signals'
import type { NavItem } from './navItems'

/** How far the circle with the selected icon moves from the first item to each item, in % of `--safe-width`. */
const CIRCLE_AT = [0, 17, 36, 53, 75]

/** The selected icon leaves the bar and floats above its label in a circle. */
export function FloatingCircleBar({ items }: { items: readonly NavItem[] }) {
  const selectedIndex = useSignal(0)
  const selected = items[selectedIndex.value]
  const LiftedIcon = selected?.liftedIcon ?? selected?.icon
  return (
    <div class="relative pt-20">
      <nav class="flex h-[9dvh] min-h-57 overflow-hidden rounded-20 bg-white text-[#74777c]">
        {items.map(({ label, icon: Icon }, index) => (
          <button
            key={label}
            type="button"
            aria-label={label.trim()}
            aria-current={index === selectedIndex.value}
            class="ink flex w-1/5 flex-col items-center justify-center"
            onClick={() => {
              selectedIndex.value = index
            }}
          >
            {index === selectedIndex.value ? (
              <span class="whitespace-pre pt-20 text-12 text-primary">{label}</span>
            ) : (
              <Icon class="text-24" />
            )}
          </button>
        ))}
      </nav>
      <span
        class="pointer-events-none absolute top-0 flex h-[5.5dvh] min-h-35 w-[calc(0.2*var(--safe-width))] items-center justify-center"
        style={`inset-inline-start:calc(${CIRCLE_AT[selectedIndex.value]} / 100 * var(--safe-width))`}
      >
        <span class="flex aspect-square h-full max-w-full items-center justify-center rounded-full bg-primary text-24 text-white">
          {LiftedIcon && <LiftedIcon />}
        </span>
      </span>
    </div>
  )
}
