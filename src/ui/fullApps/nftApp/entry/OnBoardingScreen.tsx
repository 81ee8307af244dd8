import { type ReadonlySignal, useComputed } from '@preact/signals'
import { Pager, usePager } from '@/toolkit/controls/Pager'
import { useNavigation } from '@/toolkit/pages/navigation'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import ForwardIcon from '~icons/ic/baseline-arrow-forward-ios'
import { LoginPage } from './LoginPage'
import { OnBoardImage, type OnBoardImageProps } from './OnBoardImage'

const description =
  'image artiste can now easily sell their artwork\nwith the help of a new mobile applicaiton' // sic

const pages: readonly OnBoardImageProps[] = [
  {
    leftColor: '#2a355e',
    rightColor: 'var(--background)',
    leftFlex: 2,
    rightFlex: 1,
    title: 'The image Art\nIndustry gets a \nMakeover',
    description,
    imageName: 'image_a.jpg',
  },
  {
    leftColor: '#cf5151',
    rightColor: '#cf5151',
    leftFlex: 0,
    rightFlex: 3,
    title: 'New App will Enable\nImage Artist to Easily\nSell Their Artwork',
    description,
    imageName: 'image_b.jpg',
  },
  {
    leftColor: 'var(--background)',
    rightColor: '#144746',
    leftFlex: 1,
    rightFlex: 2,
    title: 'NFTs Now\nOnboarded to\nSell Image Art',
    description,
    imageName: 'image_c.jpg',
  },
]
const statusBarColors = ['#2a355e', '#cf5151', '#144746']

export function OnBoardingScreen() {
  const navigation = useNavigation()
  const pager = usePager(pages.length)
  const page = pager.page.value
  useStatusBar('light', statusBarColors[page])
  return (
    <main class="relative size-full">
      <Pager pager={pager} class="edge-to-edge h-full overflow-hidden" overscroll={0} label="Introduction">
        {(index) => <OnBoardImage {...(pages[index] as OnBoardImageProps)} />}
      </Pager>
      {/* A coloured background for the status bar, whose white icons would be invisible where the page is white. */}
      <div
        class="absolute inset-x-0 top-0 h-(--top-inset) transition-colors"
        style={{ background: statusBarColors[page] }}
      />
      {/* The text is white on the last page, whose green is too dark for black text. */}
      <p
        class={`pointer-events-none absolute end-10 top-[calc(var(--top-inset)+10px)] text-18 transition-colors ${page === 2 ? 'text-white' : ''}`}
      >
        skip
      </p>
      <div class="pointer-events-none absolute inset-x-20 bottom-[calc(5dvh-2px)] flex items-center justify-between landscape:justify-end landscape:gap-20">
        <PageIndicator position={pager.position} />
        <button
          type="button"
          aria-label="Sign in"
          class="ink pointer-events-auto flex size-44 items-center justify-center rounded-full bg-primary text-24 text-background"
          onClick={() => navigation.replace(() => <LoginPage />, { name: 'loginPage' })}
        >
          <ForwardIcon class="text-20" />
        </button>
      </div>
    </main>
  )
}

/** A dot for each page. The dark dot marks the current page and moves with the finger during a swipe. */
function PageIndicator({ position }: { position: ReadonlySignal<number> }) {
  const style = useComputed(() => `transform:translateX(${position.value * 13}px)`)
  return (
    <div class="relative flex gap-3">
      {pages.map(({ title }) => (
        <span key={title} class="h-6 w-10 rounded-4 bg-grey" />
      ))}
      <span class="absolute start-0 h-6 w-10 rounded-4 bg-primary" style={style} />
    </div>
  )
}
