import { useSignal } from '@preact/signals'
import { Field } from '@/toolkit/controls/Field'
import { useNavigation } from '@/toolkit/pages/navigation'
import SendIcon from '~icons/ic/baseline-send'
import { PlumPage } from '../shared/PlumPage'
import { showQuestionDialog } from '../shared/questionDialog'
import { type TicketMessage, ticketmessages } from './ticketMessages'
import type { SupportTicket } from './tickets'

/** The messages between the user and the support team. If the ticket is open, there is a field for the next message. */
export function TicketMessageListActivity({ ticket }: { ticket: SupportTicket }) {
  return (
    <PlumPage title="Support Ticket" action={!ticket.closed && <CloseTicketButton />}>
      <div class="edge-to-edge flex h-full flex-col overflow-hidden rounded-t-18 bg-[#f1f1f1]">
        {/* `flex-col-reverse`, so that the list starts scrolled to its bottom, where the latest message is. */}
        <div class="scroll-y safe-sides flex min-h-0 grow flex-col-reverse gap-10 p-10">
          {ticketmessages.map((message) => (
            <Message key={message.created_on} {...message} />
          ))}
        </div>
        {ticket.closed ? <ClosedBar /> : <ReplyBar />}
      </div>
    </PlumPage>
  )
}

/** A chat message. The user's own messages are aligned to the end. */
const Message = ({ from, message, created_on }: TicketMessage) => (
  <div class={`flex w-2/3 flex-col ${from ? 'items-start' : 'items-end self-end'}`}>
    {from && <p class="pb-4 text-primary-container">{from}</p>}
    <div
      class={`elevation-5 flex flex-col gap-5 rounded-8 px-12 py-8 text-black ${from ? 'bg-white' : 'items-end bg-[#e1f4fd]'}`}
    >
      <p>{message}</p>
      <p class="text-10 text-[#777777]">{created_on}</p>
    </div>
  </div>
)

function CloseTicketButton() {
  const navigation = useNavigation()
  return (
    <button
      type="button"
      class="ink me-8 min-h-36 rounded-8 bg-error px-12 text-white"
      onClick={() =>
        showQuestionDialog(navigation, 'Close Ticket', 'Are you sure, you want to close this Ticket ?')
      }
    >
      Close Ticket
    </button>
  )
}

const BAR =
  'flex min-h-50 shrink-0 items-center border-t-[0.5px] border-on-secondary bg-white pb-(--bottom-inset) shadow-[0_0_5px_#0000001f]'

const ClosedBar = () => (
  <div class={`gap-10 px-[calc(10px+var(--start-inset))] ${BAR}`}>
    <hr class="h-1 flex-1 border-0 bg-error" />
    <p class="flex-1 text-center font-bold text-error">Closed</p>
    <hr class="h-1 flex-1 border-0 bg-error" />
  </div>
)

function ReplyBar() {
  const message = useSignal('')
  return (
    <div class={`ps-[calc(15px+var(--start-inset))] pe-(--end-inset) ${BAR}`}>
      <div class="grow">
        <Field
          value={message}
          hint="Type Your Message"
          class="h-48"
          inputClass="text-15 text-primary-container placeholder:text-[#777777]"
        />
      </div>
      <button
        type="button"
        aria-label="Send"
        class="ink flex size-48 items-center justify-center rounded-full text-24 text-primary-container"
      >
        <SendIcon class="rtl:-scale-x-100" />
      </button>
    </div>
  )
}
