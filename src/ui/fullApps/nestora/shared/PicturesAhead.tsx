import { Picture } from './pictures'

interface PicturesAheadProps {
  photos: readonly string[]
  /** Files in this app's own folder, `assets/images/fullApps/nestora`. The `photos` are remote pictures. */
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
