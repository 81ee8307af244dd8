import { useComputed, useSignal } from '@preact/signals'
import type { ComponentChildren } from 'preact'
import { useRef } from 'preact/hooks'
import { BackButton } from '@/toolkit/controls/BackButton'
import { IconButton } from '@/toolkit/controls/IconButton'
import { useNavigation } from '@/toolkit/pages/navigation'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import BookmarkIcon from '~icons/ic/baseline-bookmark-border'
import MoreIcon from '~icons/ic/baseline-more-horiz'
import { RoundedImageView } from '../shared/RoundedImageView'
import { HotelListingScreen } from './HotelListingScreen'
import { type HotelModel, hotelList } from './hotels'
import { collapsedAfter, collapsedAtRest } from './pictureCollapse'

interface CollapsingPictureProps {
  hotel: HotelModel
  children: ComponentChildren
}

/** A hotel's page. As the text is scrolled, the picture collapses to a strip behind the buttons at the top. */
export function CollapsingPicture({ hotel, children }: CollapsingPictureProps) {
  useStatusBar('light')
  const collapsed = useSignal(0)
  const isSettling = useSignal(false)
  const lastScroll = useRef({ offset: 0, step: 0 })
  const follow = (offset: number) => {
    const step = offset - lastScroll.current.offset
    lastScroll.current = { offset, step }
    isSettling.value = false
    collapsed.value = collapsedAfter(collapsed.peek(), step, offset)
  }
  const settle = () => {
    isSettling.value = true
    collapsed.value = collapsedAtRest(lastScroll.current.step, lastScroll.current.offset)
  }
  const style = useComputed(
    () => `--closed:${collapsed.value}px;transition-duration:${isSettling.value ? 200 : 0}ms`,
  )
  return (
    <main
      class="scroll-y size-full border-x-0"
      onScroll={(event) => follow(event.currentTarget.scrollTop)}
      onScrollEnd={settle}
    >
      <Buttons />
      <div
        class="sticky top-0 z-1 h-[calc(300px+var(--top-inset))] -translate-y-(--closed) overflow-hidden transition-transform sideways:h-[calc(180px+var(--top-inset))] sideways:-translate-y-[min(var(--closed),124px)]"
        style={style}
      >
        {/* Parallax: the picture moves at half the speed of the box around it. */}
        <RoundedImageView
          name={hotel.image}
          tag={hotel.id}
          class="size-full translate-y-[calc(var(--closed)/2)] rounded-none min-[700px]:object-[50%_75%] transition-transform duration-[inherit]"
        />
      </div>
      {children}
    </main>
  )
}

function Buttons() {
  const navigation = useNavigation()
  return (
    <div class="sticky top-0 z-2 h-0 text-white">
      <div class="safe-sides flex h-[calc(56px+var(--top-inset))] items-center bg-linear-to-b from-black/50 from-[length:var(--top-inset)] px-4 pt-(--top-inset)">
        <BackButton class="text-20" />
        <IconButton
          label="Bookmarks"
          class="ms-auto"
          onTap={() =>
            navigation.push(() => <HotelListingScreen hotels={hotelList} />, { name: '/hotelListingScreen' })
          }
        >
          <BookmarkIcon />
        </IconButton>
        <IconButton label="More">
          <MoreIcon />
        </IconButton>
      </div>
    </div>
  )
}
