import { Picture } from './pictures'

interface PicturesAheadProps {
  photos: readonly string[]
  /** Files of the app's own. */
  drawings?: readonly string[]
}

/** Loads, unseen, what the next page begins with, so that it slides in with its pictures in place. */
export function PicturesAhead({ photos, drawings = [] }: PicturesAheadProps) {
  return (
    <div class="hidden">
      {photos.map((name) => (
        <Picture key={name} name={name} />
      ))}
      {drawings.map((file) => (
        <img key={file} src={`assets/images/fullApps/nestora/${file}`} alt="" />
      ))}
    </div>
  )
}
