import type { ComponentChildren } from 'preact'
import { PlumPage } from '../shared/PlumPage'
import { CURRENCYSYMBOL, displayDateTime, statusColor, USCURRENCYSYMBOL } from '../shared/texts'
import type { Transaction } from '../shared/transactions'

interface DetailCardsProps {
  title: string
  record: Transaction
  /** In naira. */
  amount?: string
  dateLabel: string
  /** Called when the status is tapped. If left out, the status is plain text. */
  onStatusTap?: () => void
  /** The details in the second card, shown between the date and the user's name. */
  children: ComponentChildren
}

/** The details of a transaction or a trade: one card with the amount and the status, and one with everything else. */
export function DetailCards({ title, record, amount, dateLabel, onStatusTap, children }: DetailCardsProps) {
  return (
    <PlumPage title={title} closes top={56}>
      <div class="scroll-y fades-out-above size-full space-y-10 px-column-20 pt-[max(12px,calc(56px-var(--top-inset)))] sideways:pt-12 pb-[max(20px,var(--bottom-inset))]">
        <section class="flex items-start justify-between rounded-10 bg-primary-container p-12 font-bold text-white/60">
          <p>
            Amount
            <span class="title-medium block">
              {CURRENCYSYMBOL} {amount}
            </span>
          </p>
          <Status onTap={onStatusTap}>{record.status}</Status>
        </section>
        <section class="rounded-10 bg-white p-12">
          <div class="flex items-start justify-between">
            <p class="title-small font-bold text-black">
              Dollar Amount
              <span class="title-medium block text-primary-container">
                {USCURRENCYSYMBOL}
                {record.dollar_amount}
              </span>
            </p>
            <p class="title-small text-end font-bold text-black">
              {dateLabel}
              <span class="body-small block pt-4 text-primary-container">
                {displayDateTime(record.created_on)}
              </span>
            </p>
          </div>
          <Line />
          <dl class="space-y-10">{children}</dl>
          <Line />
          <p class="font-bold text-primary-container">
            <span class="text-[#777]">User Details</span>
            <br />
            {record.first_name} {record.last_name}
            <br />
            {record.email}
          </p>
        </section>
      </div>
    </PlumPage>
  )
}

export function Detail({ label, children }: { label: string; children: ComponentChildren }) {
  return (
    <div>
      <dt class="font-semibold text-[#777]">{label}</dt>
      <dd class="min-h-19 font-bold text-primary-container">{children}</dd>
    </div>
  )
}

const Line = () => <hr class="my-10 h-1 border-0 bg-primary-container" />

function Status({ children, onTap }: { children: string; onTap?: () => void }) {
  const texts = (
    <>
      Status
      <span class="title-medium block" style={`color:${statusColor(children.trim())}`}>
        {children.toUpperCase()}
      </span>
    </>
  )
  return onTap ? (
    <button type="button" class="ink -m-8 rounded-8 p-8 text-end" onClick={onTap}>
      {texts}
    </button>
  ) : (
    <p class="text-end">{texts}</p>
  )
}
