import { type Signal, useSignal } from '@preact/signals'
import type { ComponentChildren } from 'preact'
import { Switch } from '@/toolkit/controls/choices'
import { DashedBorder } from '@/toolkit/controls/dashes'
import { chooseFile } from '@/toolkit/device/files'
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

/** Keeps what is chosen; nothing is created. */
export function CreateCollection() {
  const kind = useSignal('Single')
  const saleType = useSignal('Fixed price')
  return (
    <TabPage title={`Create ${kind.value} Collection`}>
      <div class="flex gap-10 px-(--side) pt-30 font-semibold">
        <Choice chosen={kind} label="Single" class="min-h-[19dvh] px-30 py-10 flat:px-70">
          <Artwork class="mb-10 aspect-square w-full rounded-10" />
        </Choice>
        <Choice chosen={kind} label="Multiple" class="min-h-[19dvh] px-30 py-10 flat:px-70">
          <span class="mb-10 grid grid-cols-2 gap-5">
            {[0, 1, 2, 3].map((place) => (
              <Artwork key={place} place={place} class="aspect-square w-full rounded-5" />
            ))}
          </span>
        </Choice>
      </div>
      <MarketplaceRow />
      <div class="flex gap-10 px-(--side) py-[4dvh]">
        {saleTypes.map(({ label, icon: Icon }) => (
          <Choice
            key={label}
            chosen={saleType}
            label={label}
            class="flex min-h-[14dvh] flex-col items-center justify-center gap-10 py-10"
          >
            <Icon class="text-40 text-grey group-aria-pressed:text-accent" />
          </Choice>
        ))}
      </div>
      <h2 class="px-(--side) text-16 font-semibold">Upload file</h2>
      <UploadBox />
    </TabPage>
  )
}

interface ChoiceProps {
  chosen: Signal<string>
  label: string
  class: string
  /** What stands above the label. */
  children: ComponentChildren
}

const Choice = ({ chosen, label, class: className, children }: ChoiceProps) => (
  <button
    type="button"
    aria-pressed={chosen.value === label}
    class={`ink group card grow basis-0 border-2 border-transparent text-center transition-colors aria-pressed:border-accent ${className}`}
    onClick={() => {
      chosen.value = label
    }}
  >
    {children}
    {label}
  </button>
)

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

/** Names the file that was chosen; it stays on the phone. */
function UploadBox() {
  const fileName = useSignal('')
  const choose = async () => {
    const file = await chooseFile({ accept: 'image/*,video/mp4,audio/mpeg' })
    if (file) fileName.value = file.name
  }
  return (
    <div class="relative mx-(--side) mt-20 p-3 text-primary">
      <DashedBorder dashes="10 5" corner={10} />
      <button
        type="button"
        class="ink flex min-h-[15dvh] w-full flex-col items-center justify-center gap-10 rounded-10 bg-primary/20 p-10"
        onClick={choose}
      >
        <span class="max-w-full overflow-hidden text-center text-12 font-semibold text-ellipsis whitespace-pre text-secondary">
          {fileName.value || 'PNG,GIF,WEBP,MP4 or\nMP3,Max 100mb'}
        </span>
        <span class="rounded-10 bg-primary px-10 py-5 text-white">upload fill</span> {/* sic */}
      </button>
    </div>
  )
}
