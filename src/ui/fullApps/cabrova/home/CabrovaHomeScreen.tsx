import type { Signal } from '@preact/signals'
import { IconButton } from '@/toolkit/controls/IconButton'
import { useAnimation } from '@/toolkit/motion/animation'
import { SlideAnimation } from '@/toolkit/motion/SlideAnimation'
import { useNavigation } from '@/toolkit/pages/navigation'
import { ignoreDoubleTap } from '@/toolkit/touch/doubleTapGuard'
import CloseIcon from '~icons/ic/baseline-close'
import MenuIcon from '~icons/ic/baseline-menu'
import { CabrovaEditProfileShow } from '../profile/CabrovaEditProfileShow'
import { CabrovaChooseDesScreen } from '../ride/CabrovaChooseDesScreen'
import { defaultRide } from '../ride/trip'
import { ProfilePhoto } from './ProfilePhoto'
import { Search } from './Search'
import { TownMap } from './TownMap'

export function CabrovaHomeScreen({ isDrawerOpen }: { isDrawerOpen: Signal<boolean> }) {
  const open = isDrawerOpen.value
  return (
    <main
      class={`absolute inset-0 origin-left overflow-hidden bg-primary transition-all duration-250 ease-linear rtl:origin-right ${open ? 'turned-aside' : ''}`}
    >
      <TopDesign isDrawerOpen={isDrawerOpen} />
      <div class="scroll-y absolute inset-x-0 top-[15dvh] bottom-0">
        <div class="corner min-h-full bg-white pb-(--bottom-inset) sideways:flex">
          <TownMap />
          <div class="safe-sides box-content shrink-0 border-s-0 sideways:w-[calc(0.44*var(--safe-width))]">
            <Search />
            <SavedPlaces />
          </div>
        </div>
      </div>
    </main>
  )
}

function TopDesign({ isDrawerOpen }: { isDrawerOpen: Signal<boolean> }) {
  const navigation = useNavigation()
  const setDrawerOpen = (open: boolean) => () => {
    ignoreDoubleTap()
    isDrawerOpen.value = open
  }
  if (isDrawerOpen.value)
    return (
      // Closes the drawer on a tap anywhere in the top bar. This page is scaled down while the drawer is open, so the
      // icon alone would be too small to tap.
      <button
        type="button"
        aria-label="Close menu"
        class="dims flex h-[15dvh] w-full items-center ps-24 pt-(--top-inset) text-40 text-black"
        onClick={setDrawerOpen(false)}
      >
        <CloseIcon />
      </button>
    )
  return (
    <div class="safe-sides flex h-[15dvh] items-center justify-between ps-18 pe-24 pt-(--top-inset)">
      <IconButton label="Menu" class="text-28 text-black" onTap={setDrawerOpen(true)}>
        <MenuIcon />
      </IconButton>
      <button
        type="button"
        aria-label="Profile"
        class="dims rounded-full"
        onClick={() => navigation.push(() => <CabrovaEditProfileShow />)}
      >
        <ProfilePhoto class="size-48" />
      </button>
    </div>
  )
}

interface SavedPlace {
  imageUrl: string
  title: string
  description: string
}

const savedPlaces: readonly SavedPlace[] = [
  { imageUrl: 'home_address.svg', title: 'Home', description: '14 Jasmine Lane' },
  { imageUrl: 'work_address.svg', title: 'Work', description: '8 Liberty Avenue' },
  { imageUrl: 'coffee_address.svg', title: 'Coffee Shop', description: '220 Station Road' },
]

function SavedPlaces() {
  const navigation = useNavigation()
  const slideIn = useAnimation(2000)
  return (
    <SlideAnimation position={5} itemCount={15} slideDirection="fromRight" animationController={slideIn}>
      <ul class="scroll-x flex gap-12 px-35 py-8 sideways:flex-col sideways:px-20">
        {savedPlaces.map(({ imageUrl, title, description }) => (
          <li key={title} class="shrink-0 grow">
            <button
              type="button"
              class="ink flex h-[max(48px,8dvh-16px)] w-full min-w-[min(39.5vw,200px)] items-center gap-10 rounded-10 bg-white px-10 soft-shadow"
              onClick={() =>
                navigation.push(() => (
                  <CabrovaChooseDesScreen ride={{ ...defaultRide, to: title, dropOff: description }} />
                ))
              }
            >
              <img src={`assets/images/fullApps/cabrova/${imageUrl}`} alt="" class="size-26" />
              <span class="min-w-0">
                <span class="block truncate text-14 font-medium text-on-primary">{title}</span>
                <span class="block truncate text-10 text-on-primary/75">{description}</span>
              </span>
            </button>
          </li>
        ))}
      </ul>
    </SlideAnimation>
  )
}
