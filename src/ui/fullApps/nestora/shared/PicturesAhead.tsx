import { Picture } from './pictures'

interface PicturesAheadProps {
  photos: readonly string[]
  /** Names of files in `assets/images/fullApps/nestora`, while the `photos` are remote pictures. */
  drawings?: readonly string[]
}

/** Preloads the first pictures of the next page, so that they are already there while it slides in. */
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
