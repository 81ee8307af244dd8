import MoreIcon from '~icons/ic/baseline-more-vert'
import { stills } from '../movies/films'
import { MovieRow } from '../movies/MovieRow'
import { DESCRIPTION } from '../movies/movies'
import { OnlinePage } from './OnlinePage'

const downloadsList = [
  { film: stills[13], duration: '2hr 24min', size: '• 1GB' },
  { film: stills[6], duration: '2hr 24min', size: '• 1GB' },
]

export function DownloadsActivity() {
  return (
    <OnlinePage title="Download">
      {downloadsList.map(({ film, duration, size }) => (
        <MovieRow key={film.name} film={film} trailing={<MoreIcon class="-me-6 shrink-0 text-20" />}>
          <span class="line-clamp-2 text-12/17 text-white/50">{DESCRIPTION}</span>
          <span class="flex gap-8 text-13 text-secondary">
            <span>{duration}</span>
            <span>{size}</span>
          </span>
        </MovieRow>
      ))}
    </OnlinePage>
  )
}
