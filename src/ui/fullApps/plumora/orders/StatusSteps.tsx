import StepIcon from '~icons/ic/baseline-radio-button-checked'

const steps = [
  { label: 'Placed', date: '2-2-2020' },
  { label: 'Proccessed', date: '3-2-2020' }, // sic
  { label: 'Shipped', date: '4-2-2020' },
  { label: 'Delivered', date: '5-2-2021' },
  { label: 'Cancelled', date: '5-2-2021', bad: true },
  { label: 'Returned', date: '6-2-2021', bad: true },
]

interface StatusStepsProps {
  returned?: boolean
  /** Whether the steps are in the shop's pink, as on the order's details page, instead of green. */
  pink?: boolean
  class?: string
}

/** The steps of an order, from placed to returned. All are shown as completed, whatever the order's status. */
export function StatusSteps({ returned = true, pink = false, class: className = '' }: StatusStepsProps) {
  const good = pink ? 'text-primary' : 'text-[#4caf50]'
  const bad = pink ? 'text-[#f44336]' : 'text-[#d32f2f]'
  return (
    <ol class={`flex items-start text-8/10 ${className}`}>
      {steps.slice(0, returned ? 6 : 5).map((step, index) => (
        <li key={step.label} class={`flex items-start ${index ? 'grow basis-0' : ''}`}>
          {/* The line between two steps. `mt-35` aligns it with their icons, which are below two lines of text. */}
          {index > 0 && <span class={`mt-35 h-2 grow bg-current ${step.bad ? 'text-[#f44336]' : good}`} />}
          <span class="flex flex-col items-center text-center">
            Order
            <br />
            {step.label}
            <StepIcon class={`my-4 text-24 ${step.bad ? bad : good}`} />
            {step.date}
          </span>
        </li>
      ))}
    </ol>
  )
}
