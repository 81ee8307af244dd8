import { Pager, type PagerModel } from '@/toolkit/controls/Pager'
import type { TitledFilm } from '../movies/films'
import { firstPictures, useMovieDetail } from '../movies/useMovieDetail'
import { Picture } from '../shared/pictures'

/** Number of slides, which show the first films of a longer list. */
export const SLIDES = 5

interface SliderProps {
  label: string
  films: readonly TitledFilm[]
  /** Shared by the sliders of all genres, so that all of them show the slide with the same number. */
  pager: PagerModel
}

export function Slider({ label, films, pager }: SliderProps) {
  const openMovie = useMovieDetail('watchlist')
  return (
    // The slider is taller on a tablet, where faces would otherwise be cut off.
    <div class="relative h-[max(200px,min(33vw,40dvh))]">
      <Pager pager={pager} class="size-full overflow-hidden" label={label}>
        {(index) => {
          const film = films[index] as TitledFilm
          return (
            <button
              type="button"
              class="ink relative size-full"
              aria-label={film.name}
              data-preload={firstPictures(film)}
              onClick={() => openMovie(index, film)}
            >
              <Picture name={film.imgurl} class="size-full object-[50%_25%]" />
              <span class="absolute inset-0 bg-linear-to-t from-black/80 to-transparent to-70%" />
              <img
                src={film.title}
                alt=""
                class="absolute start-16 bottom-34 h-80 w-180 object-contain object-left-bottom rtl:object-right-bottom"
              />
            </button>
          )
        }}
      </Pager>
      <div
        role="img"
        aria-label={`Film ${pager.page.value + 1} of ${SLIDES}`}
        class="pointer-events-none absolute inset-x-0 bottom-12 flex justify-center gap-6"
      >
        {films.slice(0, SLIDES).map((film, index) => (
          <span
            key={film.name}
            class={`size-10 rounded-10 border border-white ${index === pager.page.value ? 'bg-white' : ''}`}
          />
        ))}
      </div>
    </div>
  )
}
