interface FileChoice {
  /** File types, such as "image/*" or ".pdf,.docx". By default, any type can be chosen. */
  accept?: string
  /** Opens the front camera instead of the file picker, if the device has one. */
  camera?: boolean
}

/** Lets the user choose a file from the device. Resolves to undefined if the user cancels. The file is not uploaded. */
export function chooseFile({ accept = '', camera }: FileChoice = {}) {
  // Create a new input each time: an input that holds a file fires no `change` event if the same file is chosen again.
  const input = document.createElement('input')
  input.type = 'file'
  input.accept = accept
  if (camera) input.setAttribute('capture', 'user')
  input.hidden = true
  document.body.append(input)
  return new Promise<File | undefined>((resolve) => {
    const finish = () => {
      input.remove()
      resolve(input.files?.[0])
    }
    input.addEventListener('change', finish)
    input.addEventListener('cancel', finish)
    input.click()
  })
}

/** Lets the user take a photo or choose one from the gallery. `await photoUrl(photo)` returns a URL to show it. */
export const choosePhoto = (from: 'camera' | 'gallery') =>
  chooseFile({ accept: 'image/*', camera: from === 'camera' })

/** Returns a URL of the picture, valid until `URL.revokeObjectURL()`, or undefined if the file can't be decoded. */
export async function photoUrl(file: File) {
  const picture = new Image()
  picture.src = URL.createObjectURL(file)
  try {
    await picture.decode()
    return picture.src
  } catch {
    URL.revokeObjectURL(picture.src)
  }
}
