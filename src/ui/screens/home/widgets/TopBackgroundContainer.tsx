import { useSignal } from '@preact/signals'
import { useEffect } from 'preact/hooks'
import { IconButton } from '@/toolkit/controls/IconButton'
import { useNavigation } from '@/toolkit/pages/navigation'
import { showSnackBar } from '@/toolkit/pages/snackBars'
import MoreIcon from '~icons/ic/baseline-more-vert'

/** Loads the settings sheet's code. Only called when the "More" button is pressed, so the catalogue loads faster. */
const loadMoreMenu = () => import('../more/MoreMenuBottomSheet').catch(() => undefined)

/** The header of a catalogue page: logo, "more" button, and the title in large, faint letters. */
export function TopBackgroundContainer({ title }: { title: string }) {
  const navigation = useNavigation()
  /**
   * The logo's URL, set after the first render: on a slow phone, an SVG takes as long to render as all of the text, and
   * would delay the header's animation.
   */
  const logo = useSignal('')
  useEffect(() => {
    logo.value = 'assets/images/quillon_logo.svg'
  }, [])
  const isCodeMissing = useSignal<true | undefined>(undefined)
  const openMore = async () => {
    const more = await loadMoreMenu()
    isCodeMissing.value = more ? undefined : true
    if (more) more.showMoreMenu(navigation)
    else showSnackBar('The menu could not be loaded. Check your connection and try again.')
  }
  return (
    <header
      data-misses-code={isCodeMissing}
      class="relative h-[calc(22.5dvh+var(--top-inset))] px-[7.5vw] pt-(--top-inset)"
    >
      <BackgroundCardPainter />
      <div class="relative h-full">
        <div class="absolute inset-x-0 top-[5%] flex items-center justify-between">
          <img
            src={logo.value || undefined}
            alt=""
            class="h-30 w-150 object-contain [&:not([src])]:invisible"
          />
          <IconButton
            label="More"
            class="translate-x-8 text-30 text-primary"
            onPressStart={loadMoreMenu}
            onTap={openMore}
          >
            <MoreIcon />
          </IconButton>
        </div>
        <h1 class="absolute bottom-[28.5%] text-42/49 font-semibold text-on-secondary/15 sideways:start-170 sideways:top-[5%] sideways:bottom-auto sideways:text-30/48">
          {title}
        </h1>
      </div>
    </header>
  )
}

/** The header's background. Its lower edge curves down beyond the header, where the first card covers it. */
const BackgroundCardPainter = () => (
  <svg
    viewBox="0 0 100 100"
    preserveAspectRatio="none"
    class="absolute inset-0 size-full overflow-visible fill-secondary"
    aria-hidden="true"
  >
    <path d="M0 0H100V82.5Q50 124 0 82.5Z" />
  </svg>
)
