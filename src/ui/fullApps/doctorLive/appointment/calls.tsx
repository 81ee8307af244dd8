import type { ComponentChildren } from 'preact'
import { useNavigation } from '@/toolkit/pages/navigation'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import CrossIcon from '~icons/ic/round-close'
import { DoctorIcon } from '../shared/DoctorIcon'
import { DoctorMessageEnd } from './DoctorMessageEnd'

interface CallProps {
  image: string
  name: string
}

/** A call that is never answered: it rings until the user taps either button, which ends the call. */
export function DoctorVideoCall({ image, name }: CallProps) {
  useStatusBar('light')
  const endCall = useEndCall({ image, name, consultationType: 'Video call' })
  return (
    <main class="relative flex size-full flex-col items-center justify-center overflow-hidden text-white">
      <img
        src={image}
        alt=""
        class="absolute inset-0 size-full scale-125 object-cover blur-[28px] brightness-80"
      />
      <div class="absolute inset-x-0 bottom-0 h-[40dvh] bg-linear-to-t from-[#eeb311]/90 via-[#eeb311]/50 to-transparent" />
      <Caller image={image} />
      <h1 class="relative mt-16 text-24 font-semibold">{name}</h1>
      <p class="relative mt-[1dvh] text-16 font-bold text-white/70">Ringing...</p>
      <CallButtons>
        <CallButton label="End call" class="bg-[#ff5252]" onTap={endCall}>
          <span class="flex size-24 items-center justify-center rounded-full bg-white text-18 text-[#ff5252]">
            <CrossIcon />
          </span>
        </CallButton>
        <CallButton label="Video" class="bg-primary" onTap={endCall}>
          <DoctorIcon name="video_call.svg" />
        </CallButton>
      </CallButtons>
    </main>
  )
}

export function DoctorVoiceCall({ image, name }: CallProps) {
  useStatusBar('dark')
  const endCall = useEndCall({ image, name, consultationType: 'Voice call' })
  return (
    <main class="relative flex size-full flex-col items-center justify-center bg-[linear-gradient(to_top,#eeb311e6,#eeb31180_17%,#eeb3112b_26%,transparent_36%)]">
      <Caller image={image} />
      <h1 class="mt-16 text-20 font-bold">{name}</h1>
      <p class="mt-[1dvh] font-bold text-secondary">Ringing...</p>
      <CallButtons>
        <CallButton label="End call" class="bg-[#ff5252]" onTap={endCall}>
          <DoctorIcon name="cross_circel.svg" class="size-28" />
        </CallButton>
        <CallButton label="Call" class="bg-primary" onTap={endCall}>
          <DoctorIcon name="call_02.svg" />
        </CallButton>
      </CallButtons>
    </main>
  )
}

function useEndCall(call: CallProps & { consultationType: string }) {
  const navigation = useNavigation()
  return () => navigation.push(() => <DoctorMessageEnd {...call} />)
}

const Caller = ({ image }: { image: string }) => (
  <img
    src={image}
    alt=""
    class="relative size-[40vw] max-h-[25dvh] max-w-[25dvh] rounded-full object-cover"
  />
)

const CallButtons = ({ children }: { children: ComponentChildren }) => (
  <div class="absolute inset-x-0 bottom-[calc(4dvh+var(--bottom-inset))] flex justify-center gap-[6vw]">
    {children}
  </div>
)

interface CallButtonProps {
  label: string
  class: string
  onTap: () => void
  children: ComponentChildren
}

const CallButton = ({ label, class: className, onTap, children }: CallButtonProps) => (
  <button
    type="button"
    aria-label={label}
    class={`ink flex size-60 items-center justify-center rounded-full text-white elevation-6 ${className}`}
    onClick={onTap}
  >
    {children}
  </button>
)
