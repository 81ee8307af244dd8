/** Whether the user has asked the device for less motion. */
export const calm = matchMedia('(prefers-reduced-motion: reduce)')
