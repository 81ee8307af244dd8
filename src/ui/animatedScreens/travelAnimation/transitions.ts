import { easeInOut, easeInOutExpo, easeInOutQuart, mix, part } from '@/toolkit/motion/curves'

export const LIFT_MS = 1000
export const PANEL_MS = 1150
export const STORY_MS = 500

/** Where the white panel halts while the details are read. The rest of its run takes it away. */
export const PANEL_AT_DETAILS = 0.85

/**
 * `lift` takes a card from its place in the row over the top of the screen: its description fades, the card grows, the
 * place's name moves to the middle and the country's joins it. `story` takes it on over the whole screen.
 */
export function topVideoLayer(lift: number, story: number) {
  const grown = part(lift, 0.15, 1, easeInOutExpo)
  const opened = easeInOut(story)
  const width = mix(82.5, 100, grown)
  const top = mix(25, 0, grown)
  const height = Math.min(100 - top, mix(62.5, 90, grown) + 40 * opened)

  // How much of the room beside and above them the names leave free.
  const moved = part(lift, 0.5, 1, easeInOut)
  const before = (1 - mix(1, 0.1, moved) - opened) / 2
  const above = (1 + mix(1, -0.1, moved) + 1.2 * opened) / 2
  const placed = (room: number) =>
    // Even beside the room of a tablet the story's names stay on the screen.
    `translate(calc(var(--forward) * max(-16px, ${before * width}vw - ${before * 100}%)), calc(${above * room}dvh - ${above * 100}%))`
  return {
    box: `inset-inline: ${(100 - width) / 2}vw; top: ${top}dvh; height: ${height}dvh; border-radius: ${25 * (1 - grown)}px`,
    description: `opacity: ${1 - part(lift, 0, 0.3, easeInOutQuart)}`,
    darkShade: `opacity: ${1 - grown}`,
    lightShade: `opacity: ${grown}`,
    name: `transform: ${placed(height)}`,
    country: `transform: ${placed(height - 4.6875 * opened)}; opacity: ${part(lift, 0.6, 1, easeInOutQuart)}`,
    story: `opacity: ${opened}`,
  }
}

/** The white panel slides down from the card and widens. */
export function whitePanel(run: number) {
  const moved = part(run, 0.15, PANEL_AT_DETAILS, easeInOutExpo)
  const corner = 25 * (1 - moved)
  return `
    inset-inline: ${8.75 * (1 - moved)}vw; top: ${mix(25, 45, moved)}dvh;
    border-radius: 25px 25px ${corner}px ${corner}px;`
}

/** Before it slides, it fades in over the card; when its halt is over, it fades away. The story pushes it off the screen. */
export function whiteLayer(run: number, story: number) {
  const left = 1 - part(run, PANEL_AT_DETAILS, 1, easeInOut)
  const shown = part(run, 0, 0.15, easeInOutExpo) * (left > 0.75 ? 1 : left)
  if (!shown || story === 1) return 'visibility: hidden'
  return `opacity: ${shown}; transform: translateY(${62.5 * easeInOut(story)}dvh);`
}
