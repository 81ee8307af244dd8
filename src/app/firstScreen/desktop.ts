/** Whoever has a mouse: the app runs there in a drawn phone. The window's size is not asked, for it may change at any time. */
export const DESKTOP = '(hover: hover) and (pointer: fine)'
