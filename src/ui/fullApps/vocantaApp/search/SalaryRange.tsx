import { useSignal } from '@preact/signals'
import { BaseSlider } from '@/toolkit/controls/Slider'
import { valueAt } from '@/toolkit/controls/sliderValues'
import { formatDecimal } from '@/toolkit/texts/numbers'

const INITIAL: readonly number[] = [10_000, 200_000]
const scale = { min: 1, max: 2_000_000, step: 1_999_999 / 5 }
const toStep = (salary: number) => valueAt((salary - scale.min) / (scale.max - scale.min), scale)

/**
 * A slider for the lowest and the highest salary. Its initial values lie between two steps. The first change moves both
 * thumbs to a step, and adds a "$" to their labels.
 */
export function SalaryRange() {
  const rangeValues = useSignal(INITIAL)
  const change = (values: readonly number[]) => {
    const steps = values.map(toStep)
    if (String(steps) === String(rangeValues.peek())) return
    rangeValues.value = steps
    const [start, end] = steps.map(formatDecimal)
    console.log(`START: ${start}, End: ${end}`)
  }
  return (
    <section class="px-10 pt-20 text-16 text-secondary/40">
      <h2 class="font-bold">Salary Range</h2>
      <p class="pt-10">
        The average listing price is <span class="text-secondary/60">$84,000</span>
      </p>
      <div class="mt-20">
        <BaseSlider
          {...scale}
          values={rangeValues}
          onChange={change}
          label="Salary"
          text={(salary) => (INITIAL.includes(salary) ? String(salary) : `${Math.trunc(salary)}$`)}
          restClass="bg-secondary"
        />
      </div>
    </section>
  )
}
