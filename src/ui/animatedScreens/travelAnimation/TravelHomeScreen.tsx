import './travelAnimation.css'
import { useComputed } from '@preact/signals'
import type { ComponentChildren } from 'preact'
import { useEffect } from 'preact/hooks'
import { BackButton } from '@/toolkit/controls/BackButton'
import { IconButton } from '@/toolkit/controls/IconButton'
import { easeInOut, part } from '@/toolkit/motion/curves'
import { BackGuard } from '@/toolkit/pages/BackGuard'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import SearchIcon from '~icons/ic/baseline-search'
import { countries } from './countries'
import { fetchPictures, loadedPicture } from './pictures'
import { TopLayerVideoContainer } from './TopLayerVideoContainer'
import { TopLayerWhiteContainer } from './TopLayerWhiteContainer'
import { type Travel, useTravel } from './travel'
import { VideoListContainer } from './VideoListContainer'

/**
 * A row of video clips, one for each country. Tapping a clip opens the details of the place it shows. Another tap opens
 * the story: the clips of all places in that country, one after another in full screen.
 */
export function TravelHomeScreen() {
  useStatusBar('light')
  const travel = useTravel()
  useEffect(() => {
    fetchPictures()
  }, [])
  const onBack = () => {
    if (travel.animationController.phase.peek() !== 'atEnd') return true
    travel.backToHomeContainer()
    return false
  }
  return (
    <BackGuard onBack={onBack}>
      <main class="relative size-full overflow-hidden border-x-0 bg-[#1d3533]">
        <BackgroundImage travel={travel} />
        <VideoListContainer travel={travel} />
        <HorizontalCountryList travel={travel} />
        <TopLayerVideoContainer travel={travel} />
        <TopLayerWhiteContainer travel={travel} />
        <TopButtons travel={travel} />
      </main>
    </BackGuard>
  )
}

/** A darkened picture of the current place. The part behind the row of cards is blurred. */
function BackgroundImage({ travel }: { travel: Travel }) {
  const imagePath = loadedPicture(travel.place.value.imagePath)
  if (!imagePath) return
  return (
    <div class="absolute inset-0 overflow-hidden">
      <img src={imagePath} alt="" class="absolute size-full object-cover" />
      {/* A blurred copy of the picture. A `backdrop-filter` would be recomputed for each frame of the video clips. */}
      <div class="absolute inset-x-0 top-[25dvh] h-[62.5dvh] overflow-hidden">
        <img
          src={imagePath}
          alt=""
          class="absolute -inset-x-20 -top-[25dvh] h-dvh w-[calc(100%+40px)] max-w-none object-cover blur-[5px]"
        />
      </div>
      <div class="absolute inset-0 bg-black/45 opacity-50" />
      {/* Darkens the top of every picture, because the buttons and country names on it are white. */}
      <div class="absolute inset-x-0 top-0 h-[25dvh] bg-linear-to-b/srgb from-black/60 via-black/40 to-black/0" />
    </div>
  )
}

const HorizontalCountryList = ({ travel }: { travel: Travel }) => (
  <ul class="scroll-x absolute inset-x-0 top-[11.5dvh] flex h-30 ps-[calc(7.5vw+var(--start-inset))] text-16">
    {countries.map(({ name }, index) => (
      <li
        key={name}
        class={`shrink-0 px-10 text-white ${travel.currentCountryIndex.value === index ? '' : 'opacity-60'}`}
      >
        {name}
      </li>
    ))}
  </ul>
)

const TopButtons = ({ travel }: { travel: Travel }) => (
  <div class="safe-sides absolute inset-x-15 top-[max(3.5dvh,var(--top-inset))] flex justify-between text-white">
    <ButtonBackground travel={travel}>
      <BackButton onTap={travel.backToHomeContainer} />
    </ButtonBackground>
    <ButtonBackground travel={travel}>
      <IconButton label="Search">
        <SearchIcon />
      </IconButton>
    </ButtonBackground>
  </div>
)

/** A button with a background that turns dark when a card opens, because the card's clip is then behind the button. */
function ButtonBackground({ travel, children }: { travel: Travel; children: ComponentChildren }) {
  const style = useComputed(
    () => `opacity: ${part(travel.animationController.progress.value, 0, 0.25, easeInOut)}`,
  )
  return (
    <div class="relative flex items-center justify-center">
      <span class="absolute size-32 rounded-7.5 bg-black/45" style={style} />
      {children}
    </div>
  )
}
