import { Screen } from '@/toolkit/controls/Screen'
import { useAnimation } from '@/toolkit/motion/animation'
import { useNavigation } from '@/toolkit/pages/navigation'
import MoreIcon from '~icons/ic/baseline-more-vert'
import PlayIcon from '~icons/ic/outline-play-circle'
import { ActionSquare, AppBar, Button, Line } from '../shared/DoctorDesignConfig'
import { SlideAnimation, useTurn } from '../shared/motion'
import { CallCard } from './CallCard'
import { type CallType, callKinds } from './callKinds'
import type { VoiceModel } from './consultations'
import { DoctorVideoPlay } from './DoctorVideoPlay'
import { DoctorVoicePlay } from './DoctorVoicePlay'

/** The details of a recorded voice or video call. */
export function DoctorVoiceCallDetail({ call, callType }: { call: VoiceModel; callType: CallType }) {
  const navigation = useNavigation()
  const slide = useAnimation(500)
  const turn = useTurn(1000)
  const isVoice = callType === 'voice'
  const { icon, title } = callKinds[callType]
  const play = () =>
    navigation.push(() =>
      isVoice ? <DoctorVoicePlay call={call} /> : <DoctorVideoPlay image={call.image} />,
    )
  return (
    <Screen appBar={<CallBar title={title} />}>
      <div class="scroll-y size-full px-[6vw]">
        <SlideAnimation slideDirection="fromRight" animationController={slide}>
          {/* sic: no space before the second hyphen */}
          <CallCard call={call} label={isVoice ? 'Voice call -' : 'Video call-'} icon={icon} turn={turn} />
        </SlideAnimation>
        <Line />
        <SlideAnimation slideDirection="fromLeft" animationController={slide}>
          <p class="mt-[2dvh] mb-[4dvh] font-semibold">30 minutes of {callType} call have been recorded</p>
          <Button class="h-55 w-full max-w-480" onTap={play}>
            <PlayIcon class="text-24" />
            Play Recording
          </Button>
        </SlideAnimation>
      </div>
    </Screen>
  )
}

export function CallBar({ title }: { title: string }) {
  return (
    <AppBar
      title={title}
      actions={
        <ActionSquare label="More">
          <MoreIcon />
        </ActionSquare>
      }
    />
  )
}
