import { useSignal } from '@preact/signals'
import { Fragment } from 'preact'
import { useRef } from 'preact/hooks'
import { AnchoredList } from '@/toolkit/controls/AnchoredList'
import ArrowIcon from '~icons/ic/baseline-arrow-drop-down'

interface CustomDropdownProps {
  /** The field's accessible name. It is also shown in the field while no value is selected. */
  hint: string
  items: readonly string[]
  value: string
  onChange: (value: string, index: number) => void
}

/** A raised field that opens a drop-down list of options. */
export function CustomDropdown({ hint, items, value, onChange }: CustomDropdownProps) {
  const field = useRef<HTMLButtonElement>(null)
  const isOpen = useSignal(false)
  return (
    <>
      <button
        ref={field}
        type="button"
        // Even in a right-to-left layout, the English text is on the left and the arrow on the right.
        dir="ltr"
        aria-label={value.trim() ? `${hint}: ${value}` : hint}
        aria-expanded={isOpen.value}
        class="group flex h-48 w-full items-center rounded-15 ps-16 pe-8 text-start font-bold text-on-secondary outer-decoration-service"
        onClick={() => {
          isOpen.value = !isOpen.value
        }}
      >
        <span class="grow">{value.trim() ? value : hint}</span>
        {/* The shadow is set on this wrapper, so that it doesn't turn with the arrow. */}
        <span class="[filter:drop-shadow(0_0_1px_var(--dark-shadow))_drop-shadow(1px_2px_1px_var(--dark-shadow))]">
          <ArrowIcon class="text-36 text-background transition duration-200 ease-in-out group-aria-expanded:rotate-180" />
        </span>
      </button>
      <AnchoredList
        anchor={field}
        open={isOpen}
        label={hint}
        class="rounded-10 bg-background py-5 font-bold text-on-secondary outer-decoration-service"
      >
        {items.map((item, index) => (
          <Fragment key={item}>
            {index > 0 && <div class="mx-8 h-5 rounded-8 bg-linear-to-b from-[#e0e0e0] to-white" />}
            <button
              type="button"
              aria-pressed={item === value}
              class="ink mx-8 my-5 block w-[calc(100%-16px)] rounded-10 p-8 text-center aria-pressed:new-inner-decoration"
              onClick={() => onChange(item, index)}
            >
              {item}
            </button>
          </Fragment>
        ))}
      </AnchoredList>
    </>
  )
}
