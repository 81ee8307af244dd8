export const PICTURES_FOLDER = 'pictures'

/** The picture's file on the device. Its name follows from the address, so that reading needs no index. */
export const fileNameOf = (file: string) => encodeURIComponent(file)

/** What the page tells the worker that keeps the pictures. */
export type KeeperTask = { keep: string; picture: Blob } | { used: string } | { forget: string }
