import { useSignal } from '@preact/signals'
import type { ComponentChildren } from 'preact'
import { useNavigation } from '@/toolkit/pages/navigation'
import NotificationsIcon from '~icons/ic/baseline-notifications-none'
import { TopSellerDetails } from '../auction/TopSellerDetails'
import { AllCategories } from '../market/AllCategories'
import { TopSeller } from '../market/TopSeller'
import { RoundButton } from '../shared/buttons'
import { ChipRow } from '../shared/ChipRow'
import { Clock } from '../shared/Clock'
import { CollectionCards } from '../shared/CollectionCards'
import { Avatar, getImagePath, SellerAvatar } from '../shared/images'
import { itemTitle, type Seller, sellers } from '../shared/names'
import { SearchBox } from '../shared/SearchBox'

export function HomeContent() {
  const navigation = useNavigation()
  return (
    <div class="scroll-y size-full scroll-pb-(--bar) pt-[calc(var(--top-inset)+40px)] pb-(--bar)">
      <header class="flex items-center justify-between px-(--side)">
        <div class="space-y-5 text-22 font-semibold">
          <p>Welcome</p>
          <GradientText text="NFT Market" textStyle="text-22 font-semibold" gradient="market-gradient" />
        </div>
        <RoundButton label="Notifications">
          <NotificationsIcon class="text-24" />
        </RoundButton>
      </header>
      <div class="px-(--side) pt-[4dvh] pb-[3dvh]">
        <SearchBox />
      </div>
      <ChipRow text="Sculpture" />
      <ViewAll class="ms-auto" onTap={() => navigation.push(() => <AllCategories />)}>
        View All
      </ViewAll>
      <CollectionCards />
      <div class="flex items-center justify-between pt-[1dvh]">
        <h2 class="ps-(--side) text-16 font-semibold">Top sellers</h2>
        <ViewAll onTap={() => navigation.push(() => <TopSeller />)}>View all</ViewAll>
      </div>
      <TopSellersBox />
      <div class="flex items-center justify-between px-(--side) py-[1dvh]">
        <h2 class="text-16 font-semibold">Live Auctions</h2>
        <Clock />
      </div>
      <LiveAuctionCard onTap={() => navigation.push(() => <TopSellerDetails />)} />
    </div>
  )
}

interface GradientTextProps {
  text: string
  /** Classes for the font size and weight. */
  textStyle: string
  /** A class that sets the background gradient. */
  gradient: string
}

const GradientText = ({ text, textStyle, gradient }: GradientTextProps) => (
  <h1 class={`w-fit bg-clip-text text-transparent ${textStyle} ${gradient}`}>{text}</h1>
)

interface ViewAllProps {
  onTap: () => void
  children: ComponentChildren
  class?: string
}

const ViewAll = ({ onTap, children, class: className = '' }: ViewAllProps) => (
  <button
    type="button"
    class={`dims -my-10 block px-(--side) py-10 text-14 text-blue ${className}`}
    onClick={onTap}
  >
    {children}
  </button>
)

function TopSellersBox() {
  /** Index of the followed seller, or -1. Only one seller can be followed at a time. */
  const followIndex = useSignal(-1)
  return (
    <div class="market-gradient mx-(--side) my-20 rounded-10 py-10 text-primary lifted">
      {sellers.slice(0, 2).map((seller, index) => (
        <SellerRow
          key={seller.handle}
          seller={seller}
          isFollowed={followIndex.value === index}
          onFollow={() => {
            followIndex.value = index
          }}
        />
      ))}
    </div>
  )
}

interface SellerRowProps {
  seller: Seller
  isFollowed: boolean
  onFollow: () => void
}

const SellerRow = ({ seller, isFollowed, onFollow }: SellerRowProps) => (
  <div class="group">
    <div class="flex items-center gap-10 px-10 pt-10">
      <SellerAvatar {...seller} />
      <div class="min-w-0 grow space-y-3">
        <p class="truncate font-medium">{seller.handle}</p>
        <p class="font-medium whitespace-pre"> 6.056 ETH</p>
      </div>
      <button
        type="button"
        aria-pressed={isFollowed}
        class="dims relative w-[min(25vw,120px)] rounded-5 border border-primary px-10 py-5 text-center font-medium transition-colors hit-slop-10 aria-pressed:border-transparent aria-pressed:bg-blue aria-pressed:text-white"
        onClick={onFollow}
      >
        {isFollowed ? 'Following' : 'Follow'}
      </button>
    </div>
    <hr class="mx-20 mt-10 border-t-[0.5px] border-white group-last:hidden" />
  </div>
)

/** The bidders' avatars, which overlap. The last one is on top. */
const bidders = [
  { name: 'nftgirl1.jpg', class: 'start-30 bg-blue' },
  { name: 'profile.jpg', class: 'start-15 bg-[#f44336]' },
  { name: 'nftgirl.jpg', class: 'start-0 bg-[#4caf50]' },
]

const LiveAuctionCard = ({ onTap }: { onTap: () => void }) => (
  <button
    type="button"
    class="ink card mx-(--side) mt-10 mb-20 block min-h-[30dvh] w-[calc(100%-2*var(--side))] p-15 text-start"
    onClick={onTap}
  >
    <img
      src={getImagePath('gem_wide.jpg')}
      alt=""
      class="aspect-25/12 w-full rounded-10 bg-[#150a46] object-cover"
    />
    <span class="flex items-center pt-10">
      <span class="min-w-0 grow space-y-5 text-12 text-on-secondary">
        <span class="block truncate text-14 font-semibold text-secondary">{itemTitle}</span>
        <span class="block">Highest bid 1/1</span>
        <span class="block">0.1 wETH</span>
      </span>
      <span class="relative h-30 w-60 shrink-0">
        {bidders.map((bidder) => (
          <Avatar
            key={bidder.name}
            name={bidder.name}
            class={`absolute size-30 ring-2 ring-white ${bidder.class}`}
          />
        ))}
      </span>
    </span>
  </button>
)
