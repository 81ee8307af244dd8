import { useSignal } from '@preact/signals'
import { Field } from '@/toolkit/controls/Field'
import { IconButton } from '@/toolkit/controls/IconButton'
import { Screen } from '@/toolkit/controls/Screen'
import { useNavigation } from '@/toolkit/pages/navigation'
import MoreIcon from '~icons/ic/baseline-more-vert'
import { Card, CardPicture, CardTexts } from '../shared/Card'
import { ActionSquare, AppBar } from '../shared/DoctorDesignConfig'
import { DoctorIcon } from '../shared/DoctorIcon'
import { type ChatModel, chatWith } from './chat'
import { DoctorMessageEnd } from './DoctorMessageEnd'

interface DoctorMessagingProps {
  name: string
  time: string
  image: string
  /** Set if the chat is opened from the history, where it is read-only. */
  openedFrom?: 'history'
}

/** A chat with a doctor. A tap on the doctor's card ends the consultation. */
export function DoctorMessaging({ name, time, image, openedFrom }: DoctorMessagingProps) {
  const navigation = useNavigation()
  return (
    <Screen
      appBar={
        <AppBar
          title="Messaging"
          actions={
            <ActionSquare label="More">
              <MoreIcon />
            </ActionSquare>
          }
        />
      }
      bottomBar={openedFrom !== 'history' && <MessageBar />}
    >
      <div class="scroll-y size-full px-[6vw] pb-[calc(12px+var(--bottom-inset))]">
        <Card
          label={name}
          onTap={() =>
            navigation.push(() => <DoctorMessageEnd name={name} image={image} consultationType="Messaging" />)
          }
        >
          <CardPicture image={image} />
          <CardTexts>
            <span class="truncate font-bold text-black">{name}</span>
            <span class="text-10 font-semibold text-on-background">{time}</span>
          </CardTexts>
        </Card>
        <div class="mt-12 flex flex-col gap-[1dvh]">
          {chatWith(name).map((message) => (
            <Bubble key={message.time} {...message} />
          ))}
        </div>
      </div>
    </Screen>
  )
}

const Bubble = ({ message, role, time }: ChatModel) => (
  <div
    class={`max-w-[78vw] min-w-130 rounded-8 px-15 pt-12 pb-8 font-semibold ${role === 'receiver' ? 'self-start bg-primary-container/50 text-secondary' : 'self-end bg-primary text-white/70'}`}
  >
    <p class="whitespace-pre-line">{message}</p>
    <p class="mt-4 text-end text-12">{time}</p>
  </div>
)

/** The field for a new message. The send button does nothing, so the text stays in the field. */
function MessageBar() {
  const message = useSignal('')
  return (
    <div class="px-[6vw] pt-8 pb-[calc(2dvh+var(--bottom-inset))]">
      <Field
        value={message}
        hint="Type Message..."
        class="h-[max(8dvh,52px)] rounded-10 border border-black/12 bg-white ps-[5vw] pe-4"
        inputClass="text-16 font-medium text-black caret-black placeholder:text-14 placeholder:text-secondary/80"
        trailing={
          <IconButton label="Send" class="text-primary">
            <DoctorIcon name="send.svg" class="size-26 rtl:-scale-x-100" />
          </IconButton>
        }
      />
    </div>
  )
}
