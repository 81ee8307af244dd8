import { type Signal, useSignal } from '@preact/signals'
import type { ComponentChildren } from 'preact'
import { useMemo } from 'preact/hooks'
import { Stars } from '@/toolkit/controls/RatingBar'
import { shuffled } from '@/toolkit/device/random'
import { useNavigation } from '@/toolkit/pages/navigation'
import PlayIcon from '~icons/ic/outline-play-circle'
import { type ListItem, type ListType, movieAt } from '../movies/movies'
import { castPictures } from '../movies/useMovieDetail'
import { Picture } from '../shared/pictures'
import { ParentGuide } from './ParentGuide'
import { VideoActivity } from './VideoActivity'

interface OverviewProps {
  name: string
  index: number
  type: ListType
}

export function Overview({ name, index, type }: OverviewProps) {
  const { types, duration, rating, description, images } = movieAt(type, index)
  const navigation = useNavigation()
  // Shared by the description and the parental guide: expanding one of them collapses the other.
  const expanded = useSignal(false)
  return (
    <div class="flex flex-col gap-24 px-16 pt-16 pb-32">
      <div class="flex flex-col gap-12">
        <h2 class="text-28/34 font-bold">{name}</h2>
        <Genres types={types} />
        <div class="flex items-center gap-12 text-15">
          {duration}
          <Stars rating={Number(rating)} starClass="size-14" />
        </div>
        <Description text={description} expanded={expanded} />
      </div>
      <Section title="Cast">
        <Cast />
      </Section>
      <Section title="Director">
        <p class="text-15 text-secondary">Leonie Brandt</p>
      </Section>
      <Section title="Writers">
        <p class="text-15 text-secondary">Matteo Rinaldi and Others</p>
      </Section>
      <Section
        title="Videos"
        onSeeAll={() => navigation.push(() => <VideoActivity index={index} type={type} />)}
      >
        <Videos videos={images} />
      </Section>
      <Section title="Parent's Guide" onSeeAll={() => {}}>
        <ParentGuide expanded={expanded} />
      </Section>
    </div>
  )
}

const Genres = ({ types }: { types: readonly string[] }) => (
  <ul class="flex flex-wrap gap-8">
    {types.map((genre) => (
      <li key={genre} class="rounded-full border border-grey px-14 py-5 text-13">
        {genre}
      </li>
    ))}
  </ul>
)

const Description = ({ text, expanded }: { text: string; expanded: Signal<boolean> }) => (
  <div class="flex flex-col">
    <p class={`text-14/21 text-white/80 ${expanded.value ? '' : 'line-clamp-5'}`}>{text}</p>
    <button
      type="button"
      class="ink -me-8 self-end rounded-8 px-8 py-10 text-14 text-primary"
      onClick={() => {
        expanded.value = !expanded.value
      }}
    >
      {expanded.value ? 'Show Less' : 'Show More'}
    </button>
  </div>
)

interface SectionProps {
  title: string
  onSeeAll?: () => void
  children: ComponentChildren
}

const Section = ({ title, onSeeAll, children }: SectionProps) => (
  <section class="flex flex-col gap-10">
    <div class="flex items-center justify-between">
      <h3 class="text-18 font-medium">{title}</h3>
      {onSeeAll && (
        <button
          type="button"
          aria-label={`See all: ${title}`}
          class="ink -my-8 -me-8 rounded-8 px-8 py-12 text-13 text-primary"
          onClick={onSeeAll}
        >
          SEE ALL
        </button>
      )}
    </div>
    {children}
  </section>
)

/** Shows the actors, who are the same for every film, in a random order. */
function Cast() {
  const castList = useMemo(() => shuffled(castPictures), [])
  return (
    <div class="grid grid-cols-3 min-[600px]:grid-cols-6 gap-8">
      {castList.map((actor) => (
        <Picture key={actor} name={actor} class="aspect-square border-2 border-white" />
      ))}
    </div>
  )
}

const Videos = ({ videos }: { videos: readonly ListItem[] }) => (
  <section tabIndex={0} aria-label="Trailers" class="scroll-x -mx-16 flex gap-12 px-16">
    {videos.map((video) => (
      <div key={video.name} class="relative h-150 w-170 shrink-0">
        <Picture name={video.imgurl} alt={video.name} class="size-full" />
        <PlayIcon class="absolute inset-0 m-auto text-48 drop-shadow-[0_1px_6px_#000000b0]" />
      </div>
    ))}
  </section>
)
