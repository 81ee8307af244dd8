import { useSignal } from '@preact/signals'
import type { ComponentChildren } from 'preact'
import { useId } from 'preact/hooks'
import ArrowIcon from '~icons/ic/baseline-expand-more'

interface DisclosureProps {
  /** Always visible. A tap on it shows or hides the `children`. */
  head: ComponentChildren
  children: ComponentChildren
  onToggle?: (open: boolean) => void
  /** Whether the row is open from the start. */
  defaultOpen?: boolean
  class?: string
  /** Class of the head. `aria-expanded:` styles it while the row is open. */
  headClass?: string
  arrowClass?: string
}

/** A row that expands to show its content. The content keeps its state while the row is collapsed. */
export function Disclosure({
  head,
  children,
  onToggle,
  defaultOpen = false,
  class: className,
  ...props
}: DisclosureProps) {
  const open = useSignal(defaultOpen)
  const id = useId()
  return (
    <div class={className}>
      <button
        type="button"
        aria-expanded={open.value}
        aria-controls={id}
        class={`group ink flex w-full items-center text-start ${props.headClass ?? 'min-h-48 px-16 text-16'}`}
        onClick={() => {
          open.value = !open.value
          onToggle?.(open.value)
        }}
      >
        <span class="min-w-0 grow">{head}</span>
        <ArrowIcon
          class={`shrink-0 text-24 transition duration-200 group-aria-expanded:rotate-180 ${props.arrowClass ?? ''}`}
        />
      </button>
      <div
        id={id}
        inert={!open.value}
        class={`grid transition-[grid-template-rows] duration-200 ease-out ${open.value ? 'grid-rows-[1fr]' : 'grid-rows-[0fr]'}`}
      >
        <div class="overflow-hidden">{children}</div>
      </div>
    </div>
  )
}
