import { Fragment } from 'preact'
import CheckIcon from '~icons/ic/baseline-check'

const steps = ['Create\nPassword', 'Secure\nPassword', 'Confirm\nPassword']

/** Shows which of the three phases of the password setup are done. `current` is the index of the current phase. */
export function StepHeader({ current }: { current: number }) {
  return (
    <div class="shrink-0 px-[calc(var(--side)-10px)]">
      <div class="flex items-center px-20">
        {steps.map((label, step) => (
          <Fragment key={label}>
            {step > 0 && <span class={`h-1 grow ${step <= current ? 'bg-primary' : 'bg-on-background'}`} />}
            <StepCircle step={step} current={current} />
          </Fragment>
        ))}
      </div>
      <div class="mt-[2dvh] flex justify-between text-center whitespace-pre">
        {steps.map((label, step) => (
          <p key={label} class={step <= current ? 'text-primary' : 'text-on-secondary'}>
            {label}
          </p>
        ))}
      </div>
    </div>
  )
}

const StepCircle = ({ step, current }: { step: number; current: number }) => (
  <span
    class={`flex size-25 items-center justify-center rounded-full ${
      step < current
        ? 'border border-primary text-18 text-primary'
        : step === current
          ? 'bg-primary text-background'
          : 'border-2 border-on-background text-on-secondary'
    }`}
  >
    {step < current ? <CheckIcon /> : step + 1}
  </span>
)
