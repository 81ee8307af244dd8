import { RemotePicture } from './RemotePicture'

interface PictureProps {
  /** Its file's name, without folder and ending. */
  name: string
  alt?: string
  /** Size and corners; a picture covers its box unless an `object-…` says otherwise. */
  class?: string
  errorClass?: string
}

interface Kind {
  ending?: 'webp' | 'jpg'
  /** The colour of the icon that says that there is no picture. */
  errorClass?: string
}

/** A demo's remote pictures by their names: `const { Picture, ahead } = picturesOf('bakery', blurHashes)`. */
export function picturesOf(
  folder: string,
  blurHashes: Readonly<Record<string, string>>,
  { ending = 'webp', ...look }: Kind = {},
) {
  const fileOf = (name: string) => `${folder}/${name}.${ending}`
  return {
    /** Blurred until it has come. */
    Picture: ({ name, ...props }: PictureProps) => (
      <RemotePicture file={fileOf(name)} blurHash={blurHashes[fileOf(name)]} {...look} {...props} />
    ),
    /** For `data-ahead`, on what opens a page: the pictures that the page begins with. */
    ahead: (...pictures: readonly (string | { picture: string })[]) =>
      pictures.map((each) => fileOf(typeof each === 'string' ? each : each.picture)).join(' '),
  }
}
