import { useSignal } from '@preact/signals'
import { Field } from '@/toolkit/controls/Field'
import { IconButton } from '@/toolkit/controls/IconButton'
import MoreIcon from '~icons/ic/baseline-more-vert'
import { PanelPage } from '../shared/PanelPage'
import { user } from '../shared/people'
import { Picture } from '../shared/pictures'
import { kavriChatList } from './messages'

interface KavriChatProps {
  title: string
  image: string
}

export function KavriChat({ title, image }: KavriChatProps) {
  return (
    <PanelPage
      title={title}
      action={
        <IconButton label="More" class="text-black">
          <MoreIcon />
        </IconButton>
      }
      class="flex flex-col overflow-hidden"
    >
      <ol class="scroll-y flex min-h-0 grow flex-col gap-10 px-column-25 pt-[5dvh] pb-10">
        {kavriChatList(title).map(({ message, side }, index) => {
          const isReceived = side === 'receiver'
          return (
            <li key={message} class={`flex flex-col gap-10 ${isReceived ? 'items-start' : 'items-end'}`}>
              {index % 2 === 0 && (
                <Picture name={isReceived ? image : user.image} class="size-38 shrink-0 rounded-10" />
              )}
              <p
                class={`rounded-5 px-10 py-5 text-12/18 ${isReceived ? 'me-[40%] bg-[#5a5a68] text-white' : 'ms-[30%] bg-secondary'}`}
              >
                {message}
              </p>
            </li>
          )
        })}
      </ol>
      <InputBar />
    </PanelPage>
  )
}

/** The field for a new message. The send icon isn't a button, so the text stays in the field. */
function InputBar() {
  const text = useSignal('')
  return (
    <div class="flex shrink-0 items-center bg-white px-column-20 pt-10 pb-[calc(20px+var(--bottom-inset))]">
      <img src="assets/images/fullApps/nestora/chat.attached.svg" alt="" class="me-20 size-24" />
      <div class="grow">
        <Field
          value={text}
          hint="Type Message"
          leading={<img src="assets/images/fullApps/nestora/chat.emoji.svg" alt="" class="size-24" />}
          trailing={
            <img src="assets/images/fullApps/nestora/chat.send.svg" alt="" class="size-24 rtl:-scale-x-100" />
          }
          class="h-50 rounded-30 bg-secondary px-15 caret-black"
          inputClass="text-15 font-medium placeholder:text-12 placeholder:text-black"
        />
      </div>
    </div>
  )
}
