import { useNavigation } from '@/toolkit/pages/navigation'
import AddIcon from '~icons/ic/baseline-add'
import { InitialsCard } from '../shared/InitialsCard'
import { PlumPage, PlumSheet } from '../shared/PlumPage'
import { age } from '../shared/RelativeDateFormat'
import { CreateTicketActivity } from './CreateTicketActivity'
import { TicketMessageListActivity } from './TicketMessageListActivity'
import { supporttickets } from './tickets'

export function SupportTicketListActivity() {
  const navigation = useNavigation()
  return (
    <PlumPage title="Support Ticket">
      <PlumSheet class="bg-[#f1f1f1] px-10 pt-17 pb-80">
        {supporttickets.map((ticket, index) => (
          <InitialsCard
            key={ticket.created_on}
            index={index}
            title={ticket.title}
            text={ticket.message}
            age={age(ticket.created_on)}
            onTap={() => navigation.push(() => <TicketMessageListActivity ticket={ticket} />)}
          >
            {ticket.closed ? (
              <span class="text-error">Closed</span>
            ) : (
              <span class="text-[#007647]">Open</span>
            )}
          </InitialsCard>
        ))}
      </PlumSheet>
      <button
        type="button"
        aria-label="Create Ticket"
        class="ink elevation-6 absolute end-16 bottom-[max(16px,var(--bottom-inset))] flex size-56 items-center justify-center rounded-full bg-primary text-24 text-white"
        onClick={() => navigation.push(() => <CreateTicketActivity />)}
      >
        <AddIcon />
      </button>
    </PlumPage>
  )
}
