import { useSignal } from '@preact/signals'
import { Field } from '@/toolkit/controls/Field'
import { Screen } from '@/toolkit/controls/Screen'
import { PageBar } from '../shared/PageBar'
import { Avatar } from '../shared/Photo'
import { type ChatMessage, chatList } from './messages'

/** The chat with one person. All chats show the same messages. */
export function ChatActivity({ name, picture }: { name: string; picture: string }) {
  return (
    <Screen
      appBar={
        <PageBar
          title={
            <span class="flex items-center justify-center gap-10">
              <Avatar name={picture} class="size-40" />
              {name}
            </span>
          }
        />
      }
      bottomBar={<InputBar />}
    >
      <div class="scroll-y size-full px-column-14 py-10">
        {chatList.map((message, index) =>
          message.side === 'receiver' ? (
            <ReceivedMessage key={index} message={message} picture={picture} />
          ) : (
            <SentMessage key={index} message={message} />
          ),
        )}
      </div>
    </Screen>
  )
}

const ReceivedMessage = ({ message, picture }: { message: ChatMessage; picture: string }) => (
  <div class="flex py-10">
    <Avatar name={picture} class="me-18 size-40" />
    <p class="max-w-3/5 rounded-10 rounded-ss-none bg-white p-16 text-15/22 font-bold">{message.text}</p>
    <Time class="self-end">{message.time}</Time>
  </div>
)

const SentMessage = ({ message }: { message: ChatMessage }) => (
  <div class="flex justify-end py-10">
    <Time>{message.time}</Time>
    <p class="max-w-1/2 rounded-10 rounded-ee-none bg-primary p-16 text-15/22 font-bold text-white">
      {message.text}
    </p>
  </div>
)

const Time = ({ children, class: className = '' }: { children: string; class?: string }) => (
  <span class={`p-10 text-10/14 whitespace-nowrap ${className}`}>{children}</span>
)

/** The text field for a new message. Nothing is sent: the text stays in the field. */
function InputBar() {
  const text = useSignal('')
  return (
    <div class="grid grid-cols-[1fr_3fr_1fr] items-center bg-white py-5 pb-[calc(5px+var(--bottom-inset))] shadow-[0_-4px_20px_#3e3e3e0f]">
      <img src="assets/images/fullApps/amorly/attachment.svg" alt="" class="mx-auto size-26" />
      <Field
        value={text}
        hint="Write something here..."
        class="h-48"
        inputClass="h-full w-0 text-15 placeholder:text-on-background"
      />
      <img src="assets/images/fullApps/amorly/send.svg" alt="" class="mx-auto size-26 rtl:-scale-x-100" />
    </div>
  )
}
