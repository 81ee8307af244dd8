/** Whether the user has asked the device for less motion. */
export const reducedMotion = matchMedia('(prefers-reduced-motion: reduce)')
