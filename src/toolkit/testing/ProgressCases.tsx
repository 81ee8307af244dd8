import { useComputed, useSignal } from '@preact/signals'
import { useEffect } from 'preact/hooks'
import { DashedBorder, DashedLine } from '@/toolkit/controls/dashes'
import { PercentBar, PercentRing, useGrowth } from '@/toolkit/controls/percent'
import { useAnimation } from '@/toolkit/motion/animation'
import { useCountdown } from '@/toolkit/motion/countdown'
import { CaseButton, Cases } from './Cases'

export function ProgressCases() {
  const goal = useSignal(0.3)
  const ends = useSignal(0)
  const growth = useGrowth(goal.value)
  const { left, restart } = useCountdown(60, () => ends.value++)
  const readyAnimation = useAnimation(5000)
  const remaining = useComputed(() => 1 - readyAnimation.progress.value)
  const seconds = useComputed(() => `${Math.floor(remaining.value * 5)}`)
  useEffect(() => {
    readyAnimation.forward().then(() => ends.value++)
  }, [])
  return (
    <Cases>
      <PercentBar progress={growth} label="Storage" class="h-15 rounded-8 text-primary" />
      <CaseButton onTap={() => (goal.value = 0.6)}>To 60 %</CaseButton>
      <div class="flex gap-24">
        <PercentRing progress={growth} label="Workouts" class="size-80 text-error" thickness={8}>
          {Math.round(goal.value * 100)} %
        </PercentRing>
        <PercentRing
          progress={remaining}
          label="Get ready"
          text={seconds}
          class="size-120 text-primary"
          thickness={15}
        >
          <span class="text-40 font-bold">{seconds}</span>
        </PercentRing>
      </div>
      <p>Seconds left: {left}</p>
      <p>Ends told: {ends}</p>
      <CaseButton onTap={restart}>Count again</CaseButton>
      <div class="relative rounded-12 bg-primary/10 p-24">
        <DashedBorder dashes="8 8" corner={12} class="text-primary" />
        Dashes of 8 with gaps of 8
      </div>
      <div class="h-40">
        <DashedLine down dashes="3 4" class="w-1 text-black/38" />
      </div>
      <DashedLine dashes="10 5" thickness={2} class="h-2 text-error" />
    </Cases>
  )
}
