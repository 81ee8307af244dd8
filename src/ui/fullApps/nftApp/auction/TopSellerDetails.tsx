import { useSignal } from '@preact/signals'
import { useNavigation } from '@/toolkit/pages/navigation'
import ShareIcon from '~icons/ic/outline-share'
import { RoundButton, WideButton } from '../shared/buttons'
import { Clock } from '../shared/Clock'
import { Artwork, Eth } from '../shared/images'
import { MarketPage } from '../shared/MarketPage'
import { itemTitle, person } from '../shared/names'
import { bottomDialogBid } from './bottomDialogBid'
import { VerifiedAvatar } from './VerifiedAvatar'

export function TopSellerDetails() {
  const navigation = useNavigation()
  /** The currency selected in the bid sheet. Stored in this page, because the sheet loses its state when it closes. */
  const currency = useSignal('ETH')
  const share = (
    <RoundButton label="Share">
      <ShareIcon />
    </RoundButton>
  )
  return (
    <MarketPage title="Top Sellers" action={share}>
      <div class="px-(--side) pt-20 text-secondary/60">
        <Artwork class="mx-auto aspect-square w-[min(100%,60dvh)] rounded-15 sideways:float-start sideways:me-20 sideways:w-[min(50dvh,240px)]" />
        <div class="flex items-center justify-between gap-10 pt-[2dvh] sideways:pt-0">
          <h2 class="text-20 font-semibold text-secondary">{itemTitle}</h2>
          <p class="shrink-0">Ends in</p>
        </div>
        <div class="flex items-center justify-between pt-10">
          <div class="space-y-5">
            <p>Highest bid 1/1</p>
            <p>0.1 wETH</p>
          </div>
          <Clock />
        </div>
        <p class="pe-20 pt-15 leading-20 text-pretty">
          A brilliant cut from pure light, which throws every colour of the night on its floor.
        </p>
        <div class="flex justify-between pt-[2dvh]">
          <p class="font-semibold">Last Bid</p>
          <p>Quantaty</p> {/* sic */}
        </div>
        <div class="flex items-center justify-between pt-10">
          <p class="flex items-center gap-5 text-18 font-semibold text-black">
            <Eth />
            0.09 ETH
          </p>
          <Quantity />
        </div>
        <Creator />
      </div>
      <WideButton
        class="py-20 short:sticky short:bottom-0 short:bg-background short:py-10"
        onTap={() => bottomDialogBid(navigation, currency)}
      >
        Place your bid
      </WideButton>
    </MarketPage>
  )
}

/** Display only: a single item is for sale, so its quantity can't be changed. */
const Quantity = () => (
  <div class="card flex items-center gap-30 px-10 py-5 text-25/25 text-[#9c27b0]">
    <span>-</span>
    <Eth />
    <span>+</span>
  </div>
)

const Creator = () => (
  <div class="flex items-center gap-10 pt-20">
    <VerifiedAvatar />
    <div>
      <p class="text-18 font-semibold text-black">{person}</p>
      <p>0*1Creatore55g5NL..</p>
    </div>
  </div>
)
