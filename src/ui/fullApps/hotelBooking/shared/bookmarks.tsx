import { IconButton } from '@/toolkit/controls/IconButton'
import { type Navigation, useNavigation } from '@/toolkit/pages/navigation'
import { showSheet } from '@/toolkit/pages/overlays'
import BookmarkIcon from '~icons/ic/baseline-bookmark-border'
import type { HotelModel } from '../hotels/hotels'
import { AppButton } from './AppButton'
import { HotelRow } from './HotelRow'
import { SheetTitle, sheetClass } from './SheetTitle'

/** A button that asks whether to remove the bookmark. The hotel stays in the list, whatever the user answers. */
export function BookmarkButton({ hotel, class: className }: { hotel: HotelModel; class?: string }) {
  const navigation = useNavigation()
  return (
    <IconButton
      label={`Bookmark ${hotel.name}`}
      class={className}
      onTap={() => showRemoveBookmark(navigation, hotel)}
    >
      <BookmarkIcon />
    </IconButton>
  )
}

const showRemoveBookmark = (navigation: Navigation, hotel: HotelModel) =>
  showSheet(navigation, () => <RemoveBookmarkBottomDialog hotel={hotel} />, {
    label: 'Remove from bookmark?',
    class: sheetClass,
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
        <AppButton text="Yes, Remove" onTap={() => navigation.pop()} />
      </div>
    </>
  )
}
