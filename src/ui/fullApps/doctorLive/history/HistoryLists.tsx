import type { ComponentChildren } from 'preact'
import type { AnimationControls } from '@/toolkit/motion/animation'
import { useNavigation } from '@/toolkit/pages/navigation'
import ForwardIcon from '~icons/ic/round-arrow-forward-ios'
import { DoctorMessaging } from '../appointment/DoctorMessaging'
import { Card } from '../shared/Card'
import { Square } from '../shared/DoctorDesignConfig'
import { SlideAnimation, Turning } from '../shared/motion'
import { CallCard } from './CallCard'
import { type CallType, callKinds } from './callKinds'
import { type MessageModel, messages, type VoiceModel, videoCalls, voiceCalls } from './consultations'
import { DoctorVoiceCallDetail } from './DoctorVoiceCallDetail'

/** The animations of the page. Both run again when a tab is tapped. */
interface Animations {
  slide: AnimationControls
  turn: AnimationControls
}

export function MessagingTab({ slide }: Animations) {
  return (
    <TwoDays
      slide={slide}
      today={messages.today.map((chat) => <ChatCard key={chat.image} {...chat} />)}
      yesterday={messages.yesterday.map((chat) => <ChatCard key={chat.image} {...chat} />)}
    />
  )
}

export function VoiceTab(animations: Animations) {
  return <Calls {...voiceCalls} {...animations} callType="voice" />
}

export function VideoTab(animations: Animations) {
  return <Calls {...videoCalls} {...animations} callType="video" />
}

interface CallsProps extends Animations {
  today: readonly VoiceModel[]
  yesterday: readonly VoiceModel[]
  callType: CallType
}

function Calls({ today, yesterday, callType, slide, turn }: CallsProps) {
  const card = (call: VoiceModel, isYesterday: boolean) => (
    <PastCall key={call.image} call={call} callType={callType} turn={turn} isYesterday={isYesterday} />
  )
  return (
    <TwoDays
      slide={slide}
      today={today.map((call) => card(call, false))}
      yesterday={yesterday.map((call) => card(call, true))}
    />
  )
}

interface PastCallProps {
  call: VoiceModel
  callType: CallType
  turn: AnimationControls
  /** Whether the call was yesterday. If so, its icons cover the card's button, so a tap on them does nothing. */
  isYesterday: boolean
}

function PastCall({ call, callType, turn, isYesterday }: PastCallProps) {
  const navigation = useNavigation()
  // For yesterday's voice calls, the icon on the picture makes two full turns, and the arrow none.
  const [badgeTurns, arrowTurns] = isYesterday && callType === 'voice' ? [2, 0] : [1, 1]
  return (
    <CallCard
      call={call}
      {...callKinds[callType]}
      turn={turn}
      badgeClass={isYesterday ? 'z-2' : ''}
      badgeTurns={badgeTurns}
      onTap={() => navigation.push(() => <DoctorVoiceCallDetail call={call} callType={callType} />)}
    >
      <Square class={`me-14 size-46 ${isYesterday ? 'relative z-2' : ''}`}>
        <Turning controller={turn} turns={arrowTurns}>
          <ForwardIcon class="text-15 rtl:-scale-x-100" />
        </Turning>
      </Square>
    </CallCard>
  )
}

function ChatCard({ name, image, message, time }: MessageModel) {
  const navigation = useNavigation()
  return (
    <Card
      label={name}
      onTap={() =>
        navigation.push(() => <DoctorMessaging name={name} time={time} image={image} openedFrom="history" />)
      }
    >
      <img src={image} alt="" class="ms-14 size-62 shrink-0 rounded-full object-cover" />
      <div class="flex min-w-0 grow flex-col gap-4 px-14">
        <span class="truncate font-bold text-black">{name}</span>
        <span class="truncate whitespace-pre text-on-background">{message}</span>
      </div>
      <span class="self-end pe-14 pb-12 text-12 font-bold text-secondary">{time}</span>
    </Card>
  )
}

interface TwoDaysProps {
  slide: AnimationControls
  today: ComponentChildren
  yesterday: ComponentChildren
}

const TwoDays = ({ slide, today, yesterday }: TwoDaysProps) => (
  <div class="scroll-y size-full px-[6vw] pb-20">
    <SlideAnimation slideDirection="fromBottom" animationController={slide}>
      <h2 class="font-bold text-secondary">Today</h2>
      {today}
      <h2 class="mt-[3dvh] font-bold text-secondary">Yesterday, March 25 2022</h2>
      {yesterday}
    </SlideAnimation>
  </div>
)
