import { useSignal } from '@preact/signals'
import { useEffect } from 'preact/hooks'
import { RangeSlider } from '@/toolkit/controls/Slider'
import { valueAt } from '@/toolkit/controls/sliderValues'
import { decimalText } from '@/toolkit/texts/numbers'

type Range = readonly [start: number, end: number]

const FIRST: Range = [10_000, 200_000]
const scale = { min: 1, max: 2_000_000, step: 1_999_999 / 5 }
const toStop = (salary: number) => valueAt((salary - scale.min) / (scale.max - scale.min), scale)

/** Begins between its stops; the first change takes both thumbs to one, and gives their labels a "$". */
export function SalaryRange() {
  const rangeValues = useSignal(FIRST)
  useEffect(() => {
    let last = FIRST
    return rangeValues.subscribe(([start, end]) => {
      if (start === last[0] && end === last[1]) return
      const stops: Range = [toStop(start), toStop(end)]
      const isNew = stops[0] !== last[0] || stops[1] !== last[1]
      last = stops
      rangeValues.value = stops
      if (isNew) console.log(`START: ${decimalText(stops[0])}, End: ${decimalText(stops[1])}`)
    })
  }, [])
  return (
    <section class="px-10 pt-20 text-16 text-secondary/40">
      <h2 class="font-bold">Salary Range</h2>
      <p class="pt-10">
        The average listing price is <span class="text-secondary/60">$84,000</span>
      </p>
      <div class="group mt-20">
        <RangeSlider
          {...scale}
          range={rangeValues}
          label="Salary"
          text={(salary) => (FIRST.includes(salary) ? String(salary) : `${Math.trunc(salary)}$`)}
          restClass="bg-secondary"
          // Both tell their value while one is dragged.
          bubbleClass="bg-current text-12 group-has-[[data-held=true]]:scale-100"
        />
      </div>
    </section>
  )
}
