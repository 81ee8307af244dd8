import type { Signal } from '@preact/signals'
import type { ComponentChild } from 'preact'
import AddIcon from '~icons/ic/round-add'
import RemoveIcon from '~icons/ic/round-remove'

interface StepperProps {
  qty: Signal<number>
  onStep?: () => void
}

/**
 * A quantity between a minus and a plus button. It can't go below 1. The negative margin aligns the visible part of the
 * buttons, not their larger touch areas, with the content above and below.
 */
export function Stepper({ qty, onStep }: StepperProps) {
  const step = (by: number) => {
    qty.value = Math.max(1, qty.value + by)
    onStep?.()
  }
  return (
    <div class="-mx-5 flex items-center">
      <StepButton label="One less" onTap={() => step(-1)}>
        <RemoveIcon />
      </StepButton>
      <output class="min-w-28 text-center text-16 font-medium">{qty}</output>
      <StepButton label="One more" onTap={() => step(1)}>
        <AddIcon class="text-accent" />
      </StepButton>
    </div>
  )
}

interface StepButtonProps {
  label: string
  onTap: () => void
  children: ComponentChild
}

const StepButton = ({ label, onTap, children }: StepButtonProps) => (
  <button
    type="button"
    aria-label={label}
    class="relative flex size-44 items-center justify-center answers-above"
    onClick={onTap}
  >
    <span class="ink flex h-26 w-34 items-center justify-center rounded-20 border border-secondary/50 bg-white text-18 drop-shadow-2">
      {children}
    </span>
  </button>
)
