import { signal } from '@preact/signals'
import { countries } from './countries'

const whole = signal<ReadonlySet<string>>(new Set())

/** The picture once all of it is there, else none: on its way it would grow in strips. */
export const wholePicture = (path: string) => (whole.value.has(path) ? path : '')

/** One by one, for the first is in view. */
export async function fetchPictures() {
  const paths = new Set(countries.flatMap(({ places }) => places.map(({ imagePath }) => imagePath)))
  for (const path of paths) {
    const picture = new Image()
    picture.src = path
    await picture.decode().catch(() => {}) // One that can't come must not hold up its clip.
    whole.value = new Set([...whole.peek(), path])
  }
}
