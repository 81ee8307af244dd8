import { signal } from '@preact/signals'
import { countries } from './countries'

const loadedPaths = signal<ReadonlySet<string>>(new Set())

/** Returns `path` once that picture is fully loaded, otherwise ''. Until then, it would appear strip by strip. */
export const loadedPicture = (path: string) => (loadedPaths.value.has(path) ? path : '')

/** Loads the pictures one by one, so that the first one, which is in view, is ready as soon as possible. */
export async function fetchPictures() {
  const paths = new Set(countries.flatMap(({ places }) => places.map(({ imagePath }) => imagePath)))
  for (const path of paths) {
    const picture = new Image()
    picture.src = path
    await picture.decode().catch(() => {}) // A picture that fails to load must not keep its clip from playing.
    loadedPaths.value = new Set([...loadedPaths.peek(), path])
  }
}
