export const PICTURES_FOLDER = 'pictures'

/** Returns the name of a picture's file in the cache. It follows from the path, so reading needs no database. */
export const cacheFileName = (file: string) => encodeURIComponent(file)

/** A message from the page to the worker that caches pictures. */
export type CacheTask = { cache: string; picture: Blob } | { used: string } | { delete: string }
