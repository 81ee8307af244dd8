import { easeInOut, easeInOutExpo, easeInOutQuad, mix, part } from '@/toolkit/motion/curves'

/** Returns the cards' distance from the top, in dvh. It grows while one of them is dragged down. */
const topPageViewPadding = (dragProgress: number) => mix(20, 25, easeInOutExpo(dragProgress))

export const sinkingCards = (dragProgress: number) =>
  `transform:translateY(${topPageViewPadding(dragProgress)}dvh)`

/**
 * Returns the styles of a card that is `distance` pages from the centre. The further away it is, the shorter it gets.
 * Its "Drag to listen" hint fades out, and the rest of its content moves to the centre of the card.
 */
export function trackCard(distance: number) {
  const shorter = 0.15 * distance
  const hint = Math.max(0, 1 - shorter / 0.055)
  return {
    surface: `transform:scaleY(${1 - shorter})`,
    content: `transform:translateY(calc(${1 - hint} * (${50 * (1 - shorter)}cqh - 20px - 50%)))`,
    picture: `transform:scale(${1 + 0.5 * distance})`,
    hint: `opacity:${hint};transform:translateY(${2.5 * hint}cqh)`,
  }
}

/** Returns the style of the logo and the small player, which fade out while a track opens. */
export const fadeOut = (openProgress: number) =>
  openProgress === 1 ? 'visibility:hidden' : `opacity:${1 - part(openProgress, 0, 0.5, easeInOut)}`

/**
 * Returns the style of the open track's panel. It starts exactly over the dragged card and grows until it fills the
 * screen. Its background is transparent at first, and fades in to hide the card's texts.
 */
export function trackPanel(openProgress: number, dragProgress: number) {
  const spread = easeInOutExpo(openProgress)
  return `
    transform: translateY(${topPageViewPadding(dragProgress) - 25 * spread}dvh);
    inset-inline: calc(${1 - spread} * (12.5vw + 10px));
    height: ${mix(58, 100, openProgress)}dvh;
    border-radius: ${20 * (1 - openProgress)}px;
    background-color: color-mix(in srgb, var(--surface) ${100 * part(openProgress, 0, 0.1)}%, transparent);`
}

/**
 * Returns the style of the open track's picture. At first it is exactly over the picture on the card. While the panel
 * grows, the picture's height shrinks for a moment.
 */
export function songImage(openProgress: number) {
  const onCard = 1 - part(openProgress, 0.1, 0.35, easeInOut)
  const down = mix(40, 25, part(openProgress, 0, 0.65, easeInOut))
  const up = 15 * part(openProgress, 0.65, 1, easeInOut)
  return `
    transform: translate(calc(${onCard} * var(--forward) * var(--aside, 0px)), calc(${-onCard} * var(--lift, calc(10cqh + 20px))));
    width: calc(${1 - onCard} * var(--wide, 80cqw) + ${onCard} * min(46cqh, 100cqw - 40px));
    height: calc(${down + up + 10 * onCard}cqh + ${1 - onCard} * var(--taller, 0px));`
}

/** Styles of the flip from the picture to the album on its back. Each side shows only while it faces the user. */
export const pictureFace = (p: number) => face(180 * easeInOutQuad(p))
export const albumFace = (p: number) => face(180 - 180 * easeInOutQuad(p))
const face = (angle: number) => (angle > 90 ? 'visibility:hidden' : `transform:rotateY(${angle}deg)`)

/** Returns the style of a row that fades in from progress `from` on, while it rises by `distance` times its height. */
export function enteringRow(p: number, from: number, distance: number) {
  const shown = part(p, from, 1, easeInOutQuad)
  return `opacity:${shown};transform:translateY(${100 * distance * (1 - shown)}%)`
}
