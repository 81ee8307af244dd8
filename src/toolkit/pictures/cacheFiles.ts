export const PICTURES_FOLDER = 'pictures'

/**
 * Returns the name of a picture's file in the cache. It depends only on the picture's path, so that the cache can be
 * read without the database.
 */
export const cacheFileName = (file: string) => encodeURIComponent(file)

/** A message from the page to the worker that caches pictures. */
export type CacheTask = { cache: string; picture: Blob } | { used: string } | { delete: string }
