import { signal } from '@preact/signals'
import { IconButton } from '@/toolkit/controls/IconButton'
import { type Navigation, useNavigation } from '@/toolkit/pages/navigation'
import { showSheet } from '@/toolkit/pages/overlays'
import BookmarkedIcon from '~icons/ic/baseline-bookmark'
import BookmarkIcon from '~icons/ic/baseline-bookmark-border'
import { bookMarkedHotelList, type HotelModel } from '../hotels/hotels'
import { AppButton } from './AppButton'
import { HotelRow } from './HotelRow'
import { SheetTitle, sheetLook } from './SheetTitle'

/** By their pictures, which a hotel has in common with itself in the other lists. At first all of them are. */
const bookmarked = signal<ReadonlySet<string>>(new Set(bookMarkedHotelList.map(({ image }) => image)))

const isBookmarked = ({ image }: HotelModel) => bookmarked.value.has(image)

/** The bookmarked hotels without those whose bookmark was taken away; any other list as it is. */
export const withoutRemoved = (hotels: readonly HotelModel[]) =>
  hotels === bookMarkedHotelList ? hotels.filter(isBookmarked) : hotels

export const NoBookmarks = () => <p class="py-20 text-on-secondary">No bookmarks yet</p>

/** Asks before it takes a bookmark away. */
export function BookmarkButton({ hotel, class: className }: { hotel: HotelModel; class?: string }) {
  const navigation = useNavigation()
  const toggle = async () => {
    const images = new Set(bookmarked.value)
    if (!isBookmarked(hotel)) images.add(hotel.image)
    else if (await showRemoveBookmark(navigation, hotel)) images.delete(hotel.image)
    bookmarked.value = images
  }
  return (
    <IconButton
      label={`${isBookmarked(hotel) ? 'Remove bookmark of' : 'Bookmark'} ${hotel.name}`}
      class={className}
      onTap={toggle}
    >
      {isBookmarked(hotel) ? <BookmarkedIcon /> : <BookmarkIcon />}
    </IconButton>
  )
}

const showRemoveBookmark = (navigation: Navigation, hotel: HotelModel) =>
  showSheet<boolean>(navigation, () => <RemoveBookmarkBottomDialog hotel={hotel} />, {
    label: 'Remove from bookmark?',
    class: sheetLook,
    tall: true,
  })

function RemoveBookmarkBottomDialog({ hotel }: { hotel: HotelModel }) {
  const navigation = useNavigation()
  return (
    <>
      <SheetTitle>Remove from bookmark?</SheetTitle>
      <div class="px-[calc(var(--side)-10px)] py-10">
        <HotelRow hotel={hotel} />
      </div>
      <div class="flex gap-20 px-(--side) pt-10 pb-20">
        <AppButton text="Cancel" light onTap={() => navigation.pop()} />
        <AppButton text="Yes, Remove" onTap={() => navigation.pop(true)} />
      </div>
    </>
  )
}
