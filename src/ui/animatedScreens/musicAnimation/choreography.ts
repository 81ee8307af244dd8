import { easeInOut, easeInOutExpo, easeInOutQuad, mix, part } from '@/toolkit/motion/curves'

/** How far below the top the cards lie, in dvh: they sink under the finger. */
const topPageViewPadding = (dragged: number) => mix(20, 25, easeInOutExpo(dragged))

export const sinkingCards = (dragged: number) => `transform:translateY(${topPageViewPadding(dragged)}dvh)`

/** A card `away` pages from the middle is shorter; its hint fades, and the rest of it takes the room. */
export function trackCard(away: number) {
  const shorter = 0.15 * away
  const hint = Math.max(0, 1 - shorter / 0.055)
  return {
    surface: `transform:scaleY(${1 - shorter})`,
    content: `transform:translateY(calc(${1 - hint} * (${50 * (1 - shorter)}cqh - 20px - 50%)))`,
    picture: `transform:scale(${1 + 0.5 * away})`,
    hint: `opacity:${hint};transform:translateY(${2.5 * hint}cqh)`,
  }
}

/** The logo and the small player make room for the open track. */
export const surroundings = (opened: number) =>
  opened === 1 ? 'visibility:hidden' : `opacity:${1 - part(opened, 0, 0.5, easeInOut)}`

/** Lies exactly over the sunken card at first, whose texts fade into it; covers the screen at last. */
export function trackPanel(opened: number, dragged: number) {
  const spread = easeInOutExpo(opened)
  return `
    transform: translateY(${topPageViewPadding(dragged) - 25 * spread}dvh);
    inset-inline: calc(${1 - spread} * (12.5vw + 10px));
    height: ${mix(58, 100, opened)}dvh;
    border-radius: ${20 * (1 - opened)}px;
    background-color: color-mix(in srgb, var(--surface) ${100 * part(opened, 0, 0.1)}%, transparent);`
}

/** The picture takes over from the card's own, exactly in its place; it ducks while the panel grows. */
export function songImage(opened: number) {
  const onCard = 1 - part(opened, 0.1, 0.35, easeInOut)
  const down = mix(40, 25, part(opened, 0, 0.65, easeInOut))
  const up = 15 * part(opened, 0.65, 1, easeInOut)
  return `
    transform: translate(calc(${onCard} * var(--forward) * var(--aside, 0px)), calc(${-onCard} * var(--lift, calc(10cqh + 20px))));
    width: calc(${1 - onCard} * var(--wide, 80cqw) + ${onCard} * min(46cqh, 100cqw - 40px));
    height: calc(${down + up + 10 * onCard}cqh + ${1 - onCard} * var(--taller, 0px));`
}

/** The picture turns away, and from the middle on its back shows the album. */
export const pictureFace = (p: number) => face(180 * easeInOutQuad(p))
export const albumFace = (p: number) => face(180 - 180 * easeInOutQuad(p))
const face = (angle: number) => (angle > 90 ? 'visibility:hidden' : `transform:rotateY(${angle}deg)`)

/** A row fades in from `far` times its own height below. */
export function enteringRow(p: number, from: number, far: number) {
  const shown = part(p, from, 1, easeInOutQuad)
  return `opacity:${shown};transform:translateY(${100 * far * (1 - shown)}%)`
}
