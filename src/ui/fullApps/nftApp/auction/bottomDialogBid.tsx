import { type Signal, useSignal } from '@preact/signals'
import { Field } from '@/toolkit/controls/Field'
import type { Navigation } from '@/toolkit/pages/navigation'
import { WideButton } from '../shared/buttons'
import { Chooser } from '../shared/Chooser'
import { SHEET_BOTTOM_PADDING, showTallSheet } from '../shared/showTallSheet'
import { VerifiedAvatar } from './VerifiedAvatar'

export const bottomDialogBid = (navigation: Navigation, currency: Signal<string>) =>
  showTallSheet(navigation, 'Your Bid', () => (
    <div
      class={`sideways:-mx-60 sideways:grid sideways:grid-cols-2 sideways:gap-x-30 ${SHEET_BOTTOM_PADDING}`}
    >
      <section>
        <h2 class="text-18 font-semibold text-black">History of Bid</h2>
        <p class="pt-5 pb-20 text-12 text-secondary/60">October 3, 2022</p>
        {[1, 2, 3].map((rank) => (
          <BidRow key={rank} rank={rank} />
        ))}
      </section>
      <section class="sideways:sticky sideways:top-0 sideways:self-start">
        <h2 class="py-10 text-18 font-semibold text-black sideways:pt-0">Your Bid</h2>
        <BidInput currency={currency} />
        <WideButton class="pt-[calc(2dvh+10px)]">Submit</WideButton>
      </section>
    </div>
  ))

const BidRow = ({ rank }: { rank: number }) => (
  <div class="card mb-10 flex items-center gap-10 p-15 ps-25 short:py-8 text-secondary/60">
    <VerifiedAvatar name="nftgirl1.jpg" />
    <div class="grow">
      <p class="font-semibold text-black">0.56 ETH</p>
      <p>Juno Vale</p>
    </div>
    <div class="flex flex-col items-end gap-3">
      <span class="flex size-20 items-center justify-center rounded-full bg-[#9c27b0] text-12 text-white">
        {rank}
      </span>
      <p>08:35 am</p>
    </div>
  </div>
)

const BidInput = ({ currency }: { currency: Signal<string> }) => (
  <div class="card flex overflow-hidden">
    <Chooser
      label="Currency"
      chosen={currency}
      entries={['Item 1', 'ETH', 'Item 3', 'Item 4', 'Item 5']}
      menuClass="bg-white rounded-5 text-center elevation-8 [&_button]:justify-center [&_button]:text-14 [&_button]:font-semibold"
      class="min-h-48 shrink-0 bg-grey p-10 text-14 font-semibold"
    />
    <div class="min-w-0 grow">
      <Field
        value={useSignal('')}
        hint="Minimum bid 0.60 ETH"
        keyboard="decimal"
        class="h-48 px-10"
        inputClass="text-16 text-secondary placeholder:text-secondary/40"
      />
    </div>
  </div>
)
