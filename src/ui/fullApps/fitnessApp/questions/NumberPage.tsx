import { useComputed, useSignal } from '@preact/signals'
import type { ComponentChildren } from 'preact'
import { useMemo } from 'preact/hooks'
import { drum, Wheel } from '@/toolkit/controls/Wheel'
import { isSideways, screenSize } from '@/toolkit/device/screen'
import { cubic } from '@/toolkit/motion/curves'
import { useNavigation } from '@/toolkit/pages/navigation'
import { BackNextRow } from '../shared/CustomRoundedButton'
import { CustomYourselfAppBar } from '../shared/CustomYourselfAppBar'
import { SlideIn, useEntrance } from '../shared/entrance'
import { Page } from '../shared/Page'

const easeInExpo = cubic(0.95, 0.05, 0.795, 0.035)

/** The numbers on the wheel. They are the same for years, kilograms, pounds, centimetres and feet. */
const numbers = Array.from({ length: 98 }, (_, index) => String(index + 2))
const INITIAL_INDEX = numbers.indexOf('22')

interface NumberPageProps {
  title: string
  substring: string
  /** The accessible name of the wheel, such as "Age". */
  label: string
  /** Route of the page that "Next" opens. */
  next: string
  /** Shown between the title and the wheel. */
  children?: ComponentChildren
  /** Height of the buttons. */
  buttonClass?: string
  /** The radius of the wheel's drum, in rows. */
  radius?: number
}

/** A question that is answered by turning a wheel to a number. The number is not used anywhere else. */
export function NumberPage({
  buttonClass = 'h-[15vw] max-h-72 landscape:max-h-50',
  radius = 14,
  ...props
}: NumberPageProps) {
  const navigation = useNavigation()
  const entrance = useEntrance(500)
  const opening = useComputed(() => {
    const closed = 50 * (1 - entrance.progress.value)
    return closed ? `clip-path:inset(${closed}% 0)` : ''
  })
  return (
    <Page class="flex flex-col">
      <SlideIn entrance={entrance} y={-1} curve={easeInExpo}>
        <CustomYourselfAppBar title={props.title} substring={props.substring} />
      </SlideIn>
      <div class="flex min-h-0 grow flex-col items-center justify-center" style={opening}>
        {props.children}
        <NumberWheel label={props.label} radius={radius} />
      </div>
      <SlideIn entrance={entrance} y={1} curve={easeInExpo}>
        <BackNextRow
          class={buttonClass}
          onBack={() => navigation.pop()}
          onNext={() => navigation.push(props.next)}
        />
      </SlideIn>
    </Page>
  )
}

function NumberWheel({ label, radius }: { label: string; radius: number }) {
  const chosen = useSignal(INITIAL_INDEX)
  const drumMoves = useMemo(() => drum({ radius, magnified: 2 }), [radius])
  return (
    <Wheel
      label={label}
      items={numbers}
      chosen={chosen}
      itemHeight={isSideways() ? 22 : Math.round(screenSize.value.height * 0.037)}
      rows={isSideways() ? 5 : 15}
      moves={drumMoves}
      class="w-[82vw] max-w-400 mask-y-from-80%"
      itemClass="text-[clamp(14px,2.5dvh,22px)]"
      bandClass="min-h-[8dvh] rounded-15 bg-primary/10"
    />
  )
}
