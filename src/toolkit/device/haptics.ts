/** Vibrates, and counts the calls in `data-haptics`, so that tests can check them on devices that can't vibrate. */
function buzz(ms: number) {
  const { dataset } = document.documentElement
  dataset.haptics = String(Number(dataset.haptics ?? 0) + 1)
  // Before the user's first tap, browsers refuse to vibrate and log an error.
  if (navigator.userActivation.hasBeenActive) navigator.vibrate?.(ms)
}

export const heavyImpact = () => buzz(15)
export const vibrate = () => buzz(40)
