import { Field } from '@/toolkit/controls/Field'
import PlusIcon from '~icons/ic/baseline-add-circle'
import MicrophoneIcon from '~icons/ic/baseline-mic'
import PlayIcon from '~icons/ic/baseline-play-arrow'
import { Portrait } from '../shared/Portrait'
import { RoundBackBar, RoundButton } from '../shared/RoundBackBar'
import { SvgImg } from '../shared/SvgImg'
import { type ChatMessage, type Conversation, chatList } from './conversations'

/** A chat with one person. The messages are the same in every chat. */
export function ChatPage({ selecteduser }: { selecteduser: Conversation }) {
  return (
    <main class="flex size-full flex-col">
      <RoundBackBar class="h-[min(130px,25dvh)]">
        <div class="flex min-w-0 grow items-center justify-center gap-20">
          <Portrait name={selecteduser.picture} />
          <div class="min-w-0">
            <h1 class="truncate body-large font-bold text-primary">{selecteduser.name}</h1>
            <p class="pt-5 body-small text-on-secondary">{selecteduser.time}</p>
          </div>
        </div>
        <RoundButton label="Call" icon="call" />
      </RoundBackBar>
      <h2 class="pt-15 pb-5 text-center title-medium font-bold tracking-[0.5px] text-primary">Today</h2>
      <div class="scroll-y min-h-0 grow px-column-10 py-10">
        {chatList.map((message, index) => (
          <Message key={index} message={message} partner={selecteduser.picture} />
        ))}
      </div>
      <MessageBar />
    </main>
  )
}

const Message = ({ message, partner }: { message: ChatMessage; partner: string }) =>
  message.isReceived ? (
    <div class="me-20 mb-20 flex items-start gap-10">
      <Portrait name={partner} class="size-36 p-2" />
      <Bubble message={message} class="rounded-ss-[10px] text-start" />
    </div>
  ) : (
    <Bubble message={message} class="ms-auto mb-20 max-w-[calc(100%-60px)] rounded-se-[10px] text-end" />
  )

const Bubble = ({ message, class: className }: { message: ChatMessage; class: string }) => (
  <div class={`w-fit rounded-30 bg-background px-18 pt-10 pb-8 outer-decoration ${className}`}>
    {message.isaudio ? (
      <VoiceMessage />
    ) : (
      <p class="tracking-[0.5px] text-secondary">{message.messageContent}</p>
    )}
    <p class="pt-5 text-10 text-on-secondary">{message.time}</p>
  </div>
)

const VoiceMessage = () => (
  <div class="flex items-center gap-8 text-primary">
    <SvgImg name="audiowave" class="h-44 w-118" tinted />
    <button type="button" aria-label="Play" class="sinks p-8 text-24 outer-circular-decoration">
      <PlayIcon />
    </button>
    1.3
  </div>
)

const MessageBar = () => (
  <div class="edge-to-edge safe-sides flex min-h-80 shrink-0 items-center gap-5 bg-background pe-8 pb-(--bottom-inset) text-primary shadow-[0.75px_0_25px_5px_rgb(from_var(--dark-shadow)_r_g_b/0.5)]">
    <div class="min-w-0 grow p-10">
      <Field
        hint="Message..."
        lines={1}
        class="min-h-56 rounded-30 p-8 new-inner-decoration"
        inputClass="max-h-96 text-16/24 text-primary placeholder:text-on-secondary"
        leading={<PlusIcon class="text-40" />}
        trailing={<SvgImg name="emoji" class="size-35" />}
      />
    </div>
    <MicrophoneIcon class="text-30" />
  </div>
)
