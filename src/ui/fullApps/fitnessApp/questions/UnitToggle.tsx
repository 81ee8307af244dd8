import { useSignal } from '@preact/signals'

/** Only highlights the selected unit: the numbers on the wheel below stay the same. */
export function UnitToggle({ units }: { units: readonly [string, string] }) {
  const unit = useSignal(units[0])
  return (
    <div class="mb-[1.5dvh] flex h-[max(4dvh,32px)] w-2/5 max-w-200 shrink-0 rounded-15 bg-grey/20">
      {units.map((name) => (
        <button
          key={name}
          type="button"
          aria-pressed={unit.value === name}
          class="relative grow basis-0 rounded-15 text-center text-primary transition-colors before:absolute before:inset-x-0 before:-inset-y-8 aria-pressed:bg-primary aria-pressed:text-white"
          onClick={() => {
            unit.value = name
          }}
        >
          {name}
        </button>
      ))}
    </div>
  )
}
