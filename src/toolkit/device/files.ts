interface FileChoice {
  /** "image/*", ".pdf,.docx"; any kind if left out. */
  accept?: string
  /** Opens the camera towards the user, where there is one. */
  camera?: boolean
}

/** Lets the user choose a file of the device; nothing if they think better of it. It never leaves the page. */
export function chooseFile({ accept = '', camera }: FileChoice = {}) {
  // A new one each time: an input that still holds a file does not tell when the same one is chosen again.
  const input = document.createElement('input')
  input.type = 'file'
  input.accept = accept
  if (camera) input.setAttribute('capture', 'user')
  input.hidden = true
  document.body.append(input)
  return new Promise<File | undefined>((done) => {
    const finish = () => {
      input.remove()
      done(input.files?.[0])
    }
    input.addEventListener('change', finish)
    input.addEventListener('cancel', finish)
    input.click()
  })
}

/** `const photo = await choosePhoto('camera')`; `await addressOf(photo)` shows it. */
export const choosePhoto = (from: 'camera' | 'gallery') =>
  chooseFile({ accept: 'image/*', camera: from === 'camera' })

/** Where a chosen picture can be shown from, until `URL.revokeObjectURL`; nothing if the browser can't draw it. */
export async function addressOf(file: File) {
  const picture = new Image()
  picture.src = URL.createObjectURL(file)
  try {
    await picture.decode()
    return picture.src
  } catch {
    URL.revokeObjectURL(picture.src)
  }
}
