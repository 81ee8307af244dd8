import type { ComponentChildren } from 'preact'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { stills } from '../movies/films'
import { newMovieList, recommendedMovieList } from '../movies/movies'
import { pictureFiles } from '../shared/pictures'

/**
 * Value of `data-preload`: the first pictures on the home page. All stills are included, as the slider starts with a
 * random one.
 */
const homePictures = pictureFiles(
  ...newMovieList.slice(0, 3).map(({ poster }) => poster),
  ...recommendedMovieList.slice(0, 2).map(({ imgurl }) => imgurl),
  ...Object.values(stills).map(({ imgurl }) => imgurl),
)

interface EntryPageProps {
  /** URL of the background picture, which fills the screen. */
  picture: string
  pictureClass?: string
  children: ComponentChildren
}

/** A column of content over a picture. The column is centred vertically if it is shorter than the screen. */
export function EntryPage({ picture, pictureClass = '', children }: EntryPageProps) {
  useStatusBar('light')
  return (
    <main class="relative size-full border-x-0" data-preload={homePictures}>
      <img
        src={picture}
        alt=""
        class={`absolute size-full object-cover portrait:object-top ${pictureClass}`}
      />
      <div class="scroll-y relative flex size-full flex-col px-28 pt-[max(32px,var(--top-inset))] pb-32 sideways:py-16">
        <div class="m-auto flex w-full max-w-420 flex-col">{children}</div>
      </div>
    </main>
  )
}
