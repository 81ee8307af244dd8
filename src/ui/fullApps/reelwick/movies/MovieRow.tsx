import type { ComponentChildren } from 'preact'
import { Picture } from '../shared/pictures'
import type { Film } from './films'
import { Bookmark, Heart } from './marks'
import { firstPictures } from './useMovieDetail'

interface MovieRowProps {
  film: Film
  favourite?: boolean
  /** Whether the bookmark is in the centre of the picture instead of in its corner. */
  centered?: boolean
  onTap?: () => void
  /** Shown below the film's name. */
  children: ComponentChildren
  trailing?: ComponentChildren
}

/** Classes of a list of films: one per row, or two on a tablet. */
export const filmColumns = 'grid content-start min-[700px]:grid-cols-2'

/** A film in a list: a still with the film's details beside it. Without `onTap`, the row isn't a button. */
export function MovieRow({ film, favourite, centered = false, onTap, children, trailing }: MovieRowProps) {
  const Row = onTap ? 'button' : 'div'
  return (
    <li class="border-b border-white/10">
      <Row
        {...(onTap && { type: 'button', onClick: onTap, 'data-preload': firstPictures(film) })}
        class={`flex w-full items-center gap-14 px-16 py-12 ${onTap ? 'ink' : ''}`}
      >
        <span class="relative h-100 w-150 shrink-0 elevation-4">
          <Picture name={film.imgurl} class="size-full" />
          <Bookmark class={centered ? 'inset-0 m-auto' : undefined} />
          <Heart filled={favourite} />
        </span>
        <span class="flex min-w-0 grow flex-col gap-6">
          <span class="flex items-start justify-between">
            <span class="line-clamp-2 text-16/20 font-medium">{film.name}</span>
            {trailing}
          </span>
          {children}
        </span>
      </Row>
    </li>
  )
}
