/**
 * Media query for a device with a mouse, where the app runs inside a drawn phone. The query ignores the window's size,
 * which can change at any time.
 */
export const DESKTOP = '(hover: hover) and (pointer: fine)'
