import { Picture } from './pictures'

interface PreloadedPicturesProps {
  pictures: readonly string[]
  /** Names of files in `assets/images/fullApps/nestora`, whereas `pictures` contains names of remote files. */
  localFiles?: readonly string[]
}

/** Preloads the first pictures of the next page, so that they are already there while it slides in. */
export function PreloadedPictures({ pictures, localFiles = [] }: PreloadedPicturesProps) {
  return (
    <div class="hidden">
      {pictures.map((name) => (
        <Picture key={name} name={name} />
      ))}
      {localFiles.map((file) => (
        <img key={file} src={`assets/images/fullApps/nestora/${file}`} alt="" />
      ))}
    </div>
  )
}
