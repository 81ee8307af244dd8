/** Each call leaves a trace that can be counted, whether the device has a motor or not. */
function buzz(ms: number) {
  const { dataset } = document.documentElement
  dataset.haptics = String(Number(dataset.haptics ?? 0) + 1)
  // Before the first tap a browser refuses, and reports an error.
  if (navigator.userActivation.hasBeenActive) navigator.vibrate?.(ms)
}

export const heavyImpact = () => buzz(15)
export const vibrate = () => buzz(40)
