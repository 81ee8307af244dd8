import { Field } from '@/toolkit/controls/Field'
import { TintedIcon } from '@/toolkit/pictures/TintedIcon'
import { account } from '../shared/account'
import { DetailRow } from '../shared/DetailRow'
import { PlumPage } from '../shared/PlumPage'

interface PaymentType {
  label: string
  icon: string
  color: string
}

const paymenttypes: readonly PaymentType[] = [
  { label: 'Perfect Money', icon: 'pm.svg', color: '#ffa22e' },
  { label: 'Paxful Bitcoin', icon: 'paxful.svg', color: '#972eff' },
  { label: 'BTC', icon: 'btc.svg', color: '#2e81ff' },
  { label: 'ETH', icon: 'eth.svg', color: '#1eb648' },
  { label: 'LTCT', icon: 'dollersymbol.svg', color: '#854545' },
  { label: 'LTC', icon: 'ltc.svg', color: '#f95551' },
  { label: 'USDT', icon: 'usdt.svg', color: '#ff4b95' },
]

export function PublicPaymentTypes() {
  return (
    <PlumPage title="Public Payment">
      <div class="edge-to-edge flex h-full flex-col overflow-clip rounded-t-18 bg-white">
        <div class="scroll-y safe-sides grid min-h-0 grow grid-cols-[repeat(auto-fill,minmax(min(40%,200px),1fr))] content-start gap-x-15 gap-y-12 px-20 py-15">
          {paymenttypes.map((type) => (
            <PaymentCard key={type.label} {...type} />
          ))}
        </div>
        <Payee />
      </div>
    </PlumPage>
  )
}

function PaymentCard({ label, icon, color }: PaymentType) {
  return (
    <section
      aria-label={label}
      class="flex aspect-[0.8] flex-col items-center justify-center rounded-8 bg-[#eeeeee] px-12"
    >
      <span class="flex" style={`color:${color}`}>
        <TintedIcon src={`assets/images/fullApps/vaultiq/${icon}`} class="size-36" />
      </span>
      <p class="pt-8 pb-5 font-bold text-black/50">{label}</p>
      <Field
        hint="USD"
        keyboard="decimal"
        class="h-36 rounded-10 border border-black px-10"
        inputClass="w-full text-14 text-black placeholder:font-bold placeholder:text-deep-grey"
      />
      <button type="button" class="ink mt-8 min-h-32 rounded-8 bg-primary-container px-14 text-white">
        Pay Now
      </button>
    </section>
  )
}

/** The bank account to which a transfer would go. */
const Payee = () => (
  <div class="elevation-8 safe-sides flex items-center gap-12 px-15 pt-12 pb-[max(12px,var(--bottom-inset))]">
    <span class="flex size-40 shrink-0 items-center justify-center rounded-full bg-on-secondary/50">
      <img src="assets/images/fullApps/vaultiq/bank.png" alt="" class="size-30" />
    </span>
    <dl class="body-small grow font-bold text-black">
      <DetailRow name="Bank">SBI</DetailRow>
      <DetailRow name="Account Name">{account.name}</DetailRow>
      <DetailRow name="Account Number">730518264</DetailRow>
    </dl>
  </div>
)
