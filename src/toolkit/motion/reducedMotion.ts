/** `reducedMotion.matches` is true if the user has turned on reduced motion in the device's settings. */
export const reducedMotion = matchMedia('(prefers-reduced-motion: reduce)')
