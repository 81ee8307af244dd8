import type { ComponentChildren } from 'preact'
import { Pager, useAutoPlay, usePager } from '@/toolkit/controls/Pager'
import { useAnimation } from '@/toolkit/motion/animation'
import { fastOutSlowIn } from '@/toolkit/motion/curves'
import { SlideAnimation } from '@/toolkit/motion/SlideAnimation'
import { useNavigation } from '@/toolkit/pages/navigation'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { KavriAllProperty } from '../listings/KavriAllProperty'
import { KavriHomeDetail } from '../listings/KavriHomeDetail'
import { ListingCard } from '../listings/ListingCard'
import { type FeatureView, featureList, nearYouList, recommendedList } from '../listings/listings'
import { KavriAddProperty } from '../posting/KavriAddProperty'
import { propertyTypes } from '../search/PropertyTypes'
import { CutOut } from '../shared/CutOut'
import { user } from '../shared/people'
import { Picture } from '../shared/pictures'
import { SearchPill } from '../shared/SearchPill'
import { KavriMenu } from './KavriMenu'
import { KavriNotification } from './KavriNotification'
import { NearYouCard } from './NearYouCard'

export function KavriHomeScreen() {
  useStatusBar('dark', '--secondary')
  const animationController = useAnimation(2000)
  const fromRight = { position: 5, itemCount: 15, slideDirection: 'fromRight', animationController } as const
  return (
    <main class="scroll-y size-full bg-white">
      <div class="sticky clock-ground z-1 -mb-(--top-inset) bg-secondary/90" />
      <TopDesign />
      <div class="safe-sides relative flex flex-col gap-15 overflow-clip rounded-t-50 bg-white pt-30 pb-(--bar-room) sideways:pt-15">
        <SearchPill hint="Search Property" filters class="mx-[5vw]" />
        <SlideAnimation {...fromRight}>
          <BannerImage />
        </SlideAnimation>
        <h2 class="px-[7vw] text-14 font-medium">Categories</h2>
        <SlideAnimation {...fromRight}>
          <CategoryList />
        </SlideAnimation>
        <TitleRow>Featured Listings</TitleRow>
        <FeatureList />
        <TitleRow>Near You</TitleRow>
        <Strip label="Near You">
          {nearYouList.map((listing) => (
            <NearYouCard key={listing.image} listing={listing} />
          ))}
        </Strip>
        <PostAnAd />
        <TitleRow>Recommended</TitleRow>
        <Strip label="Recommended">
          {recommendedList.map((listing) => (
            <ListingCard key={listing.image} listing={listing} class="w-[88vw] max-w-400 shrink-0" />
          ))}
        </Strip>
      </div>
    </main>
  )
}

/** The header: a greeting in front of a picture of a town. The white panel below overlaps its lower edge. */
function TopDesign() {
  const navigation = useNavigation()
  return (
    <header class="safe-sides relative -mb-50 h-[calc(300px+var(--top-inset))] sideways:h-[calc(180px+var(--top-inset))] bg-secondary px-[7vw] pt-[calc(24px+var(--top-inset))]">
      <img
        src="assets/images/fullApps/nestora/images/vector_city.png"
        alt=""
        class="edge-to-edge absolute inset-x-0 bottom-50 h-200 w-screen max-w-none object-cover object-bottom"
      />
      <div class="relative flex items-center gap-10">
        <button
          type="button"
          aria-label="Menu"
          class="ink size-50 rounded-10 bg-[#efefef]"
          onClick={() => navigation.push(() => <KavriMenu />)}
        >
          <Picture name={user.image} class="size-full rounded-10" />
        </button>
        <p class="grow">
          <span class="block text-12 text-muted">Hi,</span>
          <span class="font-medium">{user.name}</span>
        </p>
        <button
          type="button"
          aria-label="Notifications"
          class="ink rounded-12"
          onClick={() => navigation.push(() => <KavriNotification />)}
        >
          <img src="assets/images/fullApps/nestora/notification_white_bg.svg" alt="" class="size-50" />
        </button>
      </div>
      <h1 class="relative pt-40 text-16/22 font-medium sideways:absolute sideways:start-[40vw] sideways:top-[calc(22px+var(--top-inset))] sideways:pt-0">
        Find Your Best <strong class="block text-24/32 font-semibold">Nestora</strong>
      </h1>
      <CutOut
        name="greeter"
        class="absolute end-[12vw] bottom-46 h-165 w-154 object-bottom sideways:end-[18vw] sideways:h-115"
      />
    </header>
  )
}

const BannerImage = () => (
  <div class="relative mx-[2vw] h-[max(100px,16vw)] max-h-[40dvh] overflow-hidden rounded-10 text-[#565656]">
    <Picture name="banner" class="absolute inset-0 object-right rtl:-scale-x-100" />
    <p class="relative ps-[8vw] pt-15 text-11/14">
      Find a Perfect
      <strong class="block text-24/30 font-semibold text-primary">House</strong>
      <span class="text-9/14">For Your</span>
      <span class="text-10/14 font-medium text-primary"> Family</span>
    </p>
  </div>
)

/** Display only: tapping a category does nothing. */
const CategoryList = () => (
  <Strip label="Categories">
    {propertyTypes.map(({ imageUrl, title }) => (
      <p
        key={title}
        class="soft-shadow flex h-58 min-w-max grow basis-0 items-center justify-center gap-8 rounded-10 bg-secondary px-8 text-13"
      >
        <img src={`assets/images/fullApps/nestora/${imageUrl}`} alt="" class="size-22" />
        {title}
      </p>
    ))}
  </Strip>
)

function TitleRow({ children }: { children: string }) {
  const navigation = useNavigation()
  return (
    <div class="flex items-center justify-between ps-[7vw] pe-[5vw]">
      <h2 class="text-14 font-semibold">{children}</h2>
      <button
        type="button"
        class="dims -my-12 min-h-44 px-8 text-12 font-semibold text-[#5b5b5b]"
        onClick={() => navigation.push(() => <KavriAllProperty />)}
      >
        View All
      </button>
    </div>
  )
}

/**
 * A row of cards that scrolls horizontally. The row itself is focusable, so that the arrow keys scroll it even if no
 * card contains a button. The vertical padding keeps the cards' shadows from being clipped.
 */
const Strip = ({ label, children }: { label: string; children: ComponentChildren }) => (
  <section aria-label={label} tabIndex={0} class="scroll-x -my-8 flex scroll-px-20 gap-15 px-[5vw] py-8">
    {children}
  </section>
)

/** A carousel that advances automatically, in an endless loop. */
function FeatureList() {
  const navigation = useNavigation()
  const pager = usePager(featureList.length, { endless: true })
  useAutoPlay(pager, 4000, 1000, fastOutSlowIn)
  return (
    <Pager
      pager={pager}
      fraction={0.9}
      class="-my-8 h-[calc(max(18.7dvh,120px)+146px)]"
      label="Featured Listings"
    >
      {(index) => {
        const listing = featureList[index] as FeatureView
        return (
          <ListingCard
            listing={listing}
            class="mx-5 my-8 h-[calc(100%-16px)]"
            onTap={() => navigation.push(() => <KavriHomeDetail listing={listing} />)}
          />
        )
      }}
    </Pager>
  )
}

function PostAnAd() {
  const navigation = useNavigation()
  return (
    <section class="soft-shadow mx-[5vw] rounded-10 bg-secondary p-16">
      <div class="flex items-center justify-between">
        <h2 class="text-14/20">
          Sell or Rent Out Your <strong class="block text-12">Property?</strong>
        </h2>
        <CutOut name="advert" class="-mt-10 h-89 w-130" />
      </div>
      <button
        type="button"
        class="ink mt-10 h-40 w-full rounded-5 bg-accent text-center text-12 font-semibold text-white"
        onClick={() => navigation.push(() => <KavriAddProperty />)}
      >
        Post an Ad
      </button>
    </section>
  )
}
