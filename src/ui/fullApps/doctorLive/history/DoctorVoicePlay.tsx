import { useSignal } from '@preact/signals'
import { Screen } from '@/toolkit/controls/Screen'
import { useAnimation } from '@/toolkit/motion/animation'
import { Entrance } from '@/toolkit/motion/Entrance'
import { Line } from '../shared/DoctorDesignConfig'
import { SlideAnimation, useTurn } from '../shared/motion'
import { CallCard } from './CallCard'
import { callKinds } from './callKinds'
import type { VoiceModel } from './consultations'
import { CallBar } from './DoctorVoiceCallDetail'
import { MusicSlider } from './MusicSlider'
import { PauseAndStop } from './PauseAndStop'

/** The initial playback position, as a fraction. "Pause" and "Stop" both return to it. */
const START = 0.4

/** A mock audio player: its waveform and buttons respond to taps, but no sound is played. */
export function DoctorVoicePlay({ call }: { call: VoiceModel }) {
  const position = useSignal(START)
  const slide = useAnimation(500)
  const turn = useTurn(1000)
  const fromRight = { slideDirection: 'fromRight', animationController: slide } as const
  const fromBottom = { slideDirection: 'fromBottom', animationController: slide } as const
  return (
    <Screen appBar={<CallBar title="Voice Call" />}>
      <div class="scroll-y size-full px-[6vw] pb-20">
        <Entrance delay={100}>
          <SlideAnimation slideDirection="fromLeft" animationController={slide}>
            <CallCard call={call} {...callKinds.voice} turn={turn} />
          </SlideAnimation>
        </Entrance>
        <Line />
        <Entrance delay={200} class="mt-[2dvh]">
          <SlideAnimation {...fromRight}>
            <p class="mb-[3dvh] font-semibold">30 minuts of voice call have been recorded</p> {/* sic */}
            <MusicSlider position={position} />
          </SlideAnimation>
        </Entrance>
        <Entrance delay={300} class="mt-[2dvh]">
          <SlideAnimation {...fromBottom}>
            <p class="mb-[3dvh] text-center text-12 font-semibold">10:07 min</p>
            <PauseAndStop
              onPress={() => {
                position.value = START
              }}
            />
          </SlideAnimation>
        </Entrance>
      </div>
    </Screen>
  )
}
