import { useComputed } from '@preact/signals'
import { useAnimation } from '@/toolkit/motion/animation'
import * as curves from '@/toolkit/motion/curves'
import { Cases, Try } from './Cases'

const shown = Object.entries(curves).filter(
  (entry): entry is [string, curves.Curve] => !/^(cubic|springAt|part|mix)$/.test(entry[0]),
)

/** Runs all easing curves at once, to compare them. */
export function MotionCases() {
  const run = useAnimation(1500)
  return (
    <Cases>
      <Try onTap={() => run.forward(0)}>Run</Try>
      <Try onTap={() => run.reverse()}>Back</Try>
      <Try onTap={() => run.repeat(true)}>Repeat</Try>
      {shown.map(([name, curve]) => (
        <CurveCase key={name} name={name} run={run} curve={curve} />
      ))}
    </Cases>
  )
}

function CurveCase({
  name,
  run,
  curve,
}: {
  name: string
  run: ReturnType<typeof useAnimation>
  curve: curves.Curve
}) {
  const style = useComputed(() => `transform:translateX(${curve(run.progress.value) * 240}px)`)
  return (
    <div>
      {name}
      <div class="size-16 rounded-full bg-primary" style={style} />
    </div>
  )
}
