import { easeInOut, easeInOutExpo, easeInOutQuart, mix, part } from '@/toolkit/motion/curves'

export const LIFT_MS = 1000
export const PANEL_MS = 1150
export const STORY_MS = 500

/** The white panel's animation pauses at this progress while the details are open. The rest fades the panel out. */
export const PANEL_AT_DETAILS = 0.85

/**
 * Returns the styles of the opened card and its parts. `lift` is the card's progress from the row to the top of the
 * screen: the description fades out, the card grows, the place's name moves to the middle, and the country's name
 * appears below it. `story` is the card's progress from the top of the screen to its full-screen size.
 */
export function topVideoLayer(lift: number, story: number) {
  const grown = part(lift, 0.15, 1, easeInOutExpo)
  const opened = easeInOut(story)
  const width = mix(82.5, 100, grown)
  const top = mix(25, 0, grown)
  const height = Math.min(100 - top, mix(62.5, 90, grown) + 40 * opened)

  // The position of the names in the card: how much of the free space is before them and how much above, as fractions.
  const moved = part(lift, 0.5, 1, easeInOut)
  const before = (1 - mix(1, 0.1, moved) - opened) / 2
  const above = (1 + mix(1, -0.1, moved) + 1.2 * opened) / 2
  const nameTransform = (boxHeight: number) =>
    // When the card fills the screen, `before` is negative. `max()` keeps the names from moving off a tablet's screen.
    `translate(calc(var(--forward) * max(-16px, ${before * width}vw - ${before * 100}%)), calc(${above * boxHeight}dvh - ${above * 100}%))`
  return {
    box: `inset-inline: ${(100 - width) / 2}vw; top: ${top}dvh; height: ${height}dvh; border-radius: ${25 * (1 - grown)}px`,
    description: `opacity: ${1 - part(lift, 0, 0.3, easeInOutQuart)}`,
    darkShade: `opacity: ${1 - grown}`,
    lightShade: `opacity: ${grown}`,
    name: `transform: ${nameTransform(height)}`,
    country: `transform: ${nameTransform(height - 4.6875 * opened)}; opacity: ${part(lift, 0.6, 1, easeInOutQuart)}`,
    story: `opacity: ${opened}`,
  }
}

/** Returns the style of the white panel, which widens while it slides down from the card's position. */
export function whitePanel(progress: number) {
  const moved = part(progress, 0.15, PANEL_AT_DETAILS, easeInOutExpo)
  const bottomRadius = 25 * (1 - moved)
  return `
    inset-inline: ${8.75 * (1 - moved)}vw; top: ${mix(25, 45, moved)}dvh;
    border-radius: 25px 25px ${bottomRadius}px ${bottomRadius}px;`
}

/**
 * Returns the style of the layer with the white panel and the details. It fades in over the card before the panel
 * slides down, and fades out when the details close. When the story opens, it moves off the screen.
 */
export function whiteLayer(progress: number, story: number) {
  const remaining = 1 - part(progress, PANEL_AT_DETAILS, 1, easeInOut)
  const shown = part(progress, 0, 0.15, easeInOutExpo) * (remaining > 0.75 ? 1 : remaining)
  if (!shown || story === 1) return 'visibility: hidden'
  return `opacity: ${shown}; transform: translateY(${62.5 * easeInOut(story)}dvh);`
}
