/** A window for a mouse: the app runs there in a drawn phone. */
export const DESKTOP = '(hover: hover) and (pointer: fine) and (min-width: 700px)'
