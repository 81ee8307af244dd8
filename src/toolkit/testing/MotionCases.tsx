import { useComputed } from '@preact/signals'
import { useAnimation } from '@/toolkit/motion/animation'
import * as curves from '@/toolkit/motion/curves'
import { CaseButton, Cases } from './Cases'

const shownCurves = Object.entries(curves).filter(
  (entry): entry is [string, curves.Curve] => !/^(cubic|springAt|part|mix)$/.test(entry[0]),
)

/** Runs all easing curves at once, to compare them. */
export function MotionCases() {
  const animation = useAnimation(1500)
  return (
    <Cases>
      <CaseButton onTap={() => animation.forward(0)}>Run</CaseButton>
      <CaseButton onTap={() => animation.reverse()}>Back</CaseButton>
      <CaseButton onTap={() => animation.repeat(true)}>Repeat</CaseButton>
      {shownCurves.map(([name, curve]) => (
        <CurveCase key={name} name={name} animation={animation} curve={curve} />
      ))}
    </Cases>
  )
}

function CurveCase({
  name,
  animation,
  curve,
}: {
  name: string
  animation: ReturnType<typeof useAnimation>
  curve: curves.Curve
}) {
  const style = useComputed(() => `transform:translateX(${curve(animation.progress.value) * 240}px)`)
  return (
    <div>
      {name}
      <div class="size-16 rounded-full bg-primary" style={style} />
    </div>
  )
}
