import { useSignal } from '@preact/signals'
import { Switch } from '@/toolkit/controls/choices'
import { DashedBorder } from '@/toolkit/controls/dashes'
import BookmarkIcon from '~icons/ic/outline-bookmark-add'
import RotateIcon from '~icons/ic/outline-rotate-left'
import TimelapseIcon from '~icons/ic/outline-timelapse'
import { Artwork } from '../shared/images'
import { TabPage } from '../shared/TabPage'

const saleTypes = [
  { label: 'Fixed price', icon: BookmarkIcon },
  { label: 'Time Auction', icon: TimelapseIcon },
  { label: 'Open for bids', icon: RotateIcon },
]

export function CreateCollection() {
  return (
    <TabPage title="Create Single Collection">
      <div class="flex gap-10 px-(--side) pt-30 text-center font-semibold">
        <div class="card min-h-[19dvh] grow basis-0 px-30 py-10 sideways:px-70">
          <Artwork class="mb-10 aspect-square w-full rounded-10" />
          Single
        </div>
        <div class="card min-h-[19dvh] grow basis-0 px-30 py-10 sideways:px-70">
          <div class="mb-10 grid grid-cols-2 gap-5">
            {[0, 1, 2, 3].map((index) => (
              <Artwork key={index} index={index} class="aspect-square w-full rounded-5" />
            ))}
          </div>
          Multiple
        </div>
      </div>
      <MarketplaceRow />
      <div class="flex gap-10 px-(--side) py-[4dvh] text-center">
        {saleTypes.map(({ label, icon: Icon }) => (
          <div
            key={label}
            class="card flex min-h-[14dvh] grow basis-0 flex-col items-center justify-center gap-10 py-10"
          >
            <Icon class="text-40 text-grey" />
            {label}
          </div>
        ))}
      </div>
      <h2 class="px-(--side) text-16 font-semibold">Upload file</h2>
      <UploadBox />
    </TabPage>
  )
}

function MarketplaceRow() {
  const putOnMarketplace = useSignal(false)
  return (
    <div class="flex items-center justify-between ps-(--side) pe-[calc(var(--side)-8px)] pt-30">
      <div class="space-y-5">
        <h2 class="text-16 font-semibold">Put on marketplace</h2>
        <p class="text-14 whitespace-pre-line">
          {'Enter price to allow users instantly \npurchase your NFT'}
        </p>
      </div>
      <Switch
        ios
        on={putOnMarketplace}
        label="Put on marketplace"
        class="text-[#007aff]"
        offClass="bg-[#8e8e93]/60"
      />
    </div>
  )
}

/** Display only: nothing can be uploaded. */
const UploadBox = () => (
  <div class="relative mx-(--side) mt-20 p-3 text-primary">
    <DashedBorder dashes="10 5" corner={10} />
    <div class="flex min-h-[15dvh] flex-col items-center justify-center gap-10 rounded-10 bg-primary/20 py-10">
      <p class="text-center text-12 font-semibold whitespace-pre-line text-secondary">
        {'PNG,GIF,WEBP,MP4 or\nMP3,Max 100mb'}
      </p>
      <span class="rounded-10 bg-primary px-10 py-5 text-white">upload fill</span> {/* sic */}
    </div>
  </div>
)
