/**
 * Media query for a device with a mouse, where the app runs inside a drawn phone. The window's size is not part of it,
 * since it can change at any time.
 */
export const DESKTOP = '(hover: hover) and (pointer: fine)'
