const withoutFolder = (folder: string, files: string[]) => files.map((file) => file.slice(folder.length))

/** Demo files for the test pages. They are taken from whatever demos there are, so that any demo can be removed. */
export const [anyPicture = '', anotherPicture = ''] = withoutFolder(
  '/public/remote/',
  Object.keys(import.meta.glob('/public/remote/*/*.webp')),
)
export const [anyClip = ''] = withoutFolder('/public/', Object.keys(import.meta.glob('/public/**/*.mp4')))
export const [anyLottie = ''] = withoutFolder(
  '/public/',
  Object.keys(import.meta.glob('/public/assets/images/**/*.json')),
)
