import { useSignal } from '@preact/signals'
import { PercentBar, useGrowth } from '@/toolkit/controls/percent'
import { useNavigation } from '@/toolkit/pages/navigation'
import CartIcon from '~icons/ic/baseline-shopping-cart'
import { DarkButton } from '../shared/buttons'
import { OutlineField } from '../shared/OutlineField'
import { PlumPage, PlumSheet } from '../shared/PlumPage'
import { Picture } from '../shared/pictures'
import { GiftOrderListActivity } from './GiftOrderListActivity'
import { type Gift, giftResponse, parseGifts } from './gifts'

/** Shows the gift that the user has earned by selling coins or, if there is none yet, the progress to the next gift. */
export function GiftItemPageActivity() {
  const { gift, next_gift, total = '0', progress = 0 } = parseGifts(giftResponse) ?? {}
  return (
    <PlumPage title="Free Gift" action={<OrdersButton />} bottomBar={gift && <ConfirmBar />}>
      <PlumSheet class="bg-white px-column-20 py-15">
        {gift ? (
          <Claim gift={gift} total={total} />
        ) : next_gift ? (
          <NextGift gift={next_gift} total={total} progress={progress} />
        ) : (
          <p class="title-medium text-center font-bold text-black">No Gifts Found for You</p>
        )}
      </PlumSheet>
    </PlumPage>
  )
}

function OrdersButton() {
  const navigation = useNavigation()
  return (
    <button
      type="button"
      aria-label="Gift Orders"
      class="ink flex size-48 items-center justify-center rounded-full text-24"
      onClick={() => navigation.push(() => <GiftOrderListActivity />)}
    >
      <CartIcon />
    </button>
  )
}

const ConfirmBar = () => (
  <div class="bg-white pb-[max(20px,var(--bottom-inset))]">
    <DarkButton class="min-h-44 tracking-[0.5px]">Confirm My Orders</DarkButton>
  </div>
)

function Claim({ gift, total }: { gift: Gift; total: string }) {
  const email = useSignal('')
  return (
    <>
      <Picture name={gift.image} class="h-225 w-full rounded-10" />
      <GiftTexts title={gift.title} total={total} />
      <div class="space-y-15">
        <OutlineField label="Username" hint="Username" />
        <OutlineField value={email} label="Email Address" hint="Email Address" type="email" />
        <OutlineField label="Phone Number" hint="Phone Number" type="tel" />
        <OutlineField label="Address" hint="Address" lines={10} />
      </div>
    </>
  )
}

interface NextGiftProps {
  gift: Gift
  total: string
  progress: number
}

const NextGift = ({ gift, total, progress }: NextGiftProps) => (
  <>
    <Picture name={gift.image} class="h-250 w-full" />
    <GiftTexts title={gift.title} total={total} />
    <PercentBar
      progress={useGrowth(progress)}
      label={gift.title}
      class="m-10 h-15 rounded-full text-primary-container"
      restClass="bg-primary-container/30"
    />
    <p class="title-small text-center text-black">
      You Need to Complete <span class="font-bold text-primary-container">{gift.min_sell_trade_amount}</span>{' '}
      Sell Trade Amount to get this exciting Gift. Click below button to start trading.
    </p>
  </>
)

const GiftTexts = ({ title, total }: { title: string; total: string }) => (
  <div class="space-y-15 py-10 text-center font-bold">
    <h2 class="text-black">{title}</h2>
    <p class="title-medium font-bold text-primary-container underline">Your Total Sell Trade : {total}</p>
  </div>
)
