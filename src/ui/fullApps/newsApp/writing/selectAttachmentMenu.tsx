import { PressButton } from '@/toolkit/controls/PressButton'
import type { Navigation } from '@/toolkit/pages/navigation'
import { showSheet } from '@/toolkit/pages/overlays'
import { svgFolder } from '../shared/svgFolder'

const sources = [
  { label: 'Take Photo', icon: 'take_photo.svg' },
  { label: 'Choose Image', icon: 'gallery.svg' },
  { label: 'Upload from cloudcrate', icon: 'cloudcrate.svg' },
  { label: 'Upload from skylocker', icon: 'skylocker.svg' },
]

/**
 * Opens a sheet with sources for an attachment. They do nothing when tapped: the sheet stays open until it is
 * dismissed.
 */
export const selectAttachmentMenu = (navigation: Navigation) =>
  showSheet(
    navigation,
    () => (
      <div class="scroll-y flex flex-col gap-15 px-column-20 pt-12 pb-[calc(30px+var(--bottom-inset))]">
        <span class="mx-auto mb-5 h-7 w-60 shrink-0 rounded-10 bg-on-background" />
        {sources.map(({ label, icon }) => (
          <PressButton
            key={label}
            class="title-medium flex h-55 shrink-0 items-center justify-center gap-12 rounded-8 bg-white text-on-background shadow-[4px_4px_10px_#7d8ceb4d]"
            onPress={() => {}}
          >
            <img src={svgFolder + icon} alt="" class="size-28" />
            {label}
          </PressButton>
        ))}
      </div>
    ),
    { label: 'Add Attachment', class: 'rounded-t-30 bg-white' },
  )
