import { signal } from '@preact/signals'

const read = () => ({ width: innerWidth, height: innerHeight })

/** The phone's logical size as it is now; where CSS will do, `vw` and `dvh` say the same. */
export const screenSize = signal(read())

addEventListener('resize', () => {
  screenSize.value = read()
})
