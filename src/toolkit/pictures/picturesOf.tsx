import { RemotePicture } from './RemotePicture'

interface PictureProps {
  /** The file's name, without folder and extension. */
  name: string
  alt?: string
  /** Sets size and corners. The picture covers its box, unless an `object-…` class is set. */
  class?: string
  errorClass?: string
}

interface PictureDefaults {
  ending?: 'webp' | 'jpg'
  /** The colour of the icon that is shown if a picture can't be loaded. */
  errorClass?: string
}

/** Gives access to a demo's remote pictures by name: `const { Picture, pictureFiles } = picturesOf('bakery', blurHashes)`. */
export function picturesOf(
  folder: string,
  blurHashes: Readonly<Record<string, string>>,
  { ending = 'webp', ...defaults }: PictureDefaults = {},
) {
  const fileOf = (name: string) => `${folder}/${name}.${ending}`
  return {
    /** Shows a picture, with a blurred placeholder until it has loaded. */
    Picture: ({ name, ...props }: PictureProps) => (
      <RemotePicture file={fileOf(name)} blurHash={blurHashes[fileOf(name)]} {...defaults} {...props} />
    ),
    /** Returns the value of `data-preload` for an element that opens a page: the pictures that the page shows first. */
    pictureFiles: (...pictures: readonly (string | { picture: string })[]) =>
      pictures.map((item) => fileOf(typeof item === 'string' ? item : item.picture)).join(' '),
  }
}
