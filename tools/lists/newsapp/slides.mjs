// The introduction's three pictures, which suit the app's blue background, and one for an empty collection.
import { outlined } from '../../lib/text.mjs'

const INK = '#19294A'
const BLUE = '#345EB4'
const SKY = '#7D8CEB'
const MIST = '#DDE3FF'
const YELLOW = '#F8D320'
const RED = '#FF6B5E'

const slide = (shapes, defs = '') =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="320" height="280" viewBox="0 0 320 280" fill="none"><defs>
  <linearGradient id="paper" x2="0" y2="1"><stop stop-color="#fff"/><stop offset="1" stop-color="#E9EDFF"/></linearGradient>
  <linearGradient id="glass" x2="1" y2="1"><stop stop-color="#2B4173"/><stop offset="1" stop-color="${INK}"/></linearGradient>
  <linearGradient id="dusk" x2="0" y2="1"><stop stop-color="#4B5FC4"/><stop offset=".62" stop-color="#A99BF0"/><stop offset="1" stop-color="#FFC7A0"/></linearGradient>
  <linearGradient id="sun" x2="0" y2="1"><stop stop-color="#FFE46B"/><stop offset="1" stop-color="#F7BE12"/></linearGradient>
  <linearGradient id="coral" x2="0" y2="1"><stop stop-color="#FF8D7C"/><stop offset="1" stop-color="#F2554B"/></linearGradient>${defs}</defs>${shapes}</svg>`

const box = (x, y, w, h, r, fill, more = '') =>
  `<rect x="${x}" y="${y}" width="${w}" height="${h}" rx="${r}" fill="${fill}" ${more}/>`
const disc = (x, y, r, fill, more = '') => `<circle cx="${x}" cy="${y}" r="${r}" fill="${fill}" ${more}/>`
/** Bars that represent lines of text. `widths` has the width of each. */
const lines = (x, y, widths, { gap = 9, size = 4, fill = '#C3CCF2' } = {}) =>
  widths.map((width, n) => box(x, y + n * gap, width, size, size / 2, fill)).join('')
const raisedBox = (x, y, w, h, r, fill = 'url(#paper)') =>
  box(x + 1, y + 7, w, h, r, INK, 'opacity=".2"') + box(x, y, w, h, r, fill)
const word = (text, x, y, size, fill, align = 'middle', font = 'poppins-latin-800-normal') =>
  `<path d="${outlined(text, { font, size, x, y, align })}" fill="${fill}"/>`
const ground = `${disc(160, 140, 126, '#fff', 'opacity=".1"')}${disc(160, 140, 94, '#fff', 'opacity=".1"')}
  ${disc(42, 62, 5, YELLOW)}${disc(286, 196, 4, '#fff', 'opacity=".8"')}${disc(268, 40, 3, '#fff', 'opacity=".7"')}${disc(36, 212, 3.5, '#fff', 'opacity=".6"')}`
const hills = (x, y, w, h) =>
  `<svg x="${x}" y="${y}" width="${w}" height="${h}" viewBox="0 0 100 60" preserveAspectRatio="xMidYMid slice"><rect width="100" height="60" fill="url(#dusk)"/><circle cx="70" cy="27" r="9" fill="#FFF3C9"/><path d="M-2 62V46c14-14 24-14 36-3s20 6 30-4 22-8 40 6v17z" fill="${BLUE}"/><path d="M-2 62v-8c20-9 36-2 52-4s30-6 54 1v11z" fill="${INK}"/></svg>`
const bolt = (x, y, size, fill) =>
  `<path transform="translate(${x} ${y}) scale(${size / 20})" d="M12 0 2 11.500h6L6.500 20 18 7.500h-6.500z" fill="${fill}"/>`

export const realTime = () =>
  slide(`${ground}
  <g transform="rotate(-7 160 140)">
    ${box(105, 30, 116, 226, 22, INK, 'opacity=".22"')}${box(102, 22, 116, 226, 22, 'url(#glass)')}
    ${box(108, 28, 104, 214, 17, '#F4F6FF')}
    <path d="M125 28h70a17 17 0 0 1 17 17v17H108V45a17 17 0 0 1 17-17" fill="${SKY}"/>
    ${box(144, 33, 32, 6, 3, INK)}${lines(118, 49, [40], { size: 6, fill: '#fff' })}${disc(200, 52, 4, '#fff')}
    ${hills(116, 70, 88, 58)}
    ${lines(116, 136, [82, 58], { size: 5, fill: '#8D9AD0' })}
    ${box(116, 160, 32, 30, 7, '#FFD9CF')}${disc(132, 175, 7, RED)}${lines(155, 164, [49, 42, 28])}
    ${box(116, 198, 32, 30, 7, '#FFF0B4')}${bolt(123, 203, 19, '#F0B400')}${lines(155, 202, [44, 49, 22])}
  </g>
  ${raisedBox(184, 74, 124, 50, 14)}${disc(209, 99, 15, 'url(#sun)')}
  <path d="M209 90a6 6 0 0 1 6 6c0 5 2 6 2 7h-16c0-1 2-2 2-7a6 6 0 0 1 6-6m-2.500 15h5a2.500 2.500 0 0 1-5 0" fill="${INK}"/>
  ${lines(232, 89, [62, 44], { gap: 12, size: 6, fill: '#A6B2E6' })}
  ${raisedBox(10, 150, 112, 48, 14)}${disc(34, 174, 14, 'url(#coral)')}${bolt(26, 164.5, 18, '#fff')}
  ${lines(56, 164, [52, 36], { gap: 12, size: 6, fill: '#A6B2E6' })}
  ${disc(249, 221, 29, INK, 'opacity=".2"')}${disc(248, 215, 29, 'url(#paper)')}${disc(248, 215, 22, MIST)}
  <path d="M248 201v14l9 6" stroke="${BLUE}" stroke-width="4.500" stroke-linecap="round" stroke-linejoin="round"/>${disc(248, 215, 3.5, RED)}`)

export const breaking = () =>
  slide(`${ground}
  <g transform="rotate(6 170 130)">
    ${box(96, 26, 164, 214, 10, '#B9C4F5', 'transform="rotate(5 178 130)"')}
    ${raisedBox(92, 20, 164, 216, 10)}
    ${word('WORLD NEWS', 174, 45, 19, INK)}
    <path d="M104 53h140M104 57h140" stroke="${INK}" stroke-width="1.200"/>
    ${hills(104, 64, 140, 72)}
    ${box(104, 145, 140, 9, 2, INK)}${box(104, 158, 96, 9, 2, INK)}
    ${lines(104, 176, [64, 64, 60, 64, 64, 40], { gap: 8.5, size: 3.5 })}${lines(180, 176, [64, 60, 64, 64, 52, 64], { gap: 8.5, size: 3.5 })}
  </g>
  <g transform="rotate(-14 96 190)">
    <path d="M60 216h20l7 30a7 7 0 0 1-7 8H70a7 7 0 0 1-7-5z" fill="${BLUE}"/>
    <path d="M52 168h34l58-33v104l-58-29H52a14 14 0 0 1-14-14v-14a14 14 0 0 1 14-14" fill="url(#coral)"/>
    <path d="M86 168v42H52a14 14 0 0 1-14-14v-14a14 14 0 0 1 14-14z" fill="#fff"/>
    <ellipse cx="144" cy="187" rx="13" ry="54" fill="#C93C3A"/><ellipse cx="145" cy="187" rx="8" ry="41" fill="${INK}" opacity=".35"/>
    ${disc(150, 187, 10, 'url(#sun)')}
    <path d="M98 172l34-18" stroke="#fff" stroke-width="5" stroke-linecap="round" opacity=".45"/>
  </g>
  <path d="M176 138c11 8 16 19 15 32M194 122c17 12 25 30 23 51" stroke="${YELLOW}" stroke-width="7" stroke-linecap="round"/>
  ${raisedBox(18, 52, 96, 34, 17, 'url(#coral)')}${bolt(27, 59, 20, '#fff')}${word('BREAKING', 77, 73.5, 11.5, '#fff')}`)

export const anywhere = () =>
  slide(
    `${ground}
  ${disc(158, 120, 92, 'url(#sea)')}
  <g clip-path="url(#globe)" fill="#AEE3C4"><path d="M84 66c20-20 46-30 66-24 12 4 4 14-6 18s2 12-8 18-20 2-24 12 10 14 4 24-18 4-26-6-14-30-6-42M112 128c12-6 34 0 38 12s-8 18-12 32-14 26-20 16-2-24-8-32-8-24 2-28M184 54c14-10 40 0 54 20s16 40 8 46-16-6-26-2-4 18-14 26-18-4-20-16-16-10-20-22 6-10 10-20-2-24 8-32M206 160c8-6 26-4 26 4s-14 20-24 16-8-16-2-20"/></g>
  <g clip-path="url(#globe)" stroke="#fff" stroke-width="1.500" opacity=".4"><ellipse cx="158" cy="120" rx="42" ry="92"/><path d="M66 120h184M78 74h160M78 166h160M158 28v184"/></g>
  <ellipse cx="158" cy="124" rx="146" ry="40" transform="rotate(-16 158 124)" stroke="#fff" stroke-width="2.500" stroke-dasharray="2 9" stroke-linecap="round" opacity=".85"/>
  <path d="m268 44 32-12-12 32-7-13z" fill="#fff"/><path d="m281 51 19-19-32 12z" fill="${MIST}"/>
  ${[
    [104, 66, 'url(#coral)'],
    [222, 84, 'url(#sun)'],
  ]
    .map(
      ([x, y, fill]) =>
        `<path d="M${x} ${y + 26}c-9-10-14-17-14-25a14 14 0 0 1 28 0c0 8-5 15-14 25" fill="${fill}"/>${disc(x, y + 1, 5.5, '#fff')}`,
    )
    .join('')}
  ${box(65, 152, 156, 100, 12, INK, 'opacity=".2"')}${box(64, 145, 156, 100, 12, 'url(#glass)')}
  <svg x="70" y="151" width="144" height="88"><rect width="144" height="88" rx="7" fill="#fff"/>${hills(0, 0, 144, 88)}</svg>
  ${disc(142, 192, 19, '#fff', 'opacity=".92"')}<path d="M137 183.500v17a1.500 1.500 0 0 0 2.300 1.300l13-8.500a1.500 1.500 0 0 0 0-2.600l-13-8.500a1.500 1.500 0 0 0-2.300 1.300" fill="${BLUE}"/>
  ${box(80, 226, 124, 4, 2, '#fff', 'opacity=".5"')}${box(80, 226, 58, 4, 2, YELLOW)}
  ${box(207, 171, 56, 98, 12, INK, 'opacity=".2"')}${box(206, 165, 56, 98, 12, 'url(#glass)')}${box(210, 169, 48, 90, 9, '#F4F6FF')}
  ${hills(214, 176, 40, 28)}${lines(214, 210, [40, 32], { gap: 7 })}${lines(214, 230, [40, 36, 22], { gap: 7 })}
  ${box(79, 158, 34, 14, 4, RED)}${word('LIVE', 96, 168.5, 9, '#fff')}`,
    `<clipPath id="globe"><circle cx="158" cy="120" r="92"/></clipPath><radialGradient id="sea" cx=".35" cy=".3" r=".8"><stop stop-color="#9FC0FF"/><stop offset="1" stop-color="#4468D0"/></radialGradient>`,
  )

export const emptyCollection = () =>
  slide(`${disc(160, 140, 112, '#EEF1FF')}${disc(52, 70, 5, YELLOW)}${disc(272, 86, 4, SKY)}${disc(262, 214, 6, RED, 'opacity=".7"')}
  <g transform="rotate(-9 130 150)">${raisedBox(76, 62, 112, 142, 12)}${hills(86, 72, 92, 54)}${lines(86, 138, [92, 80, 92, 56], { gap: 12, size: 5 })}</g>
  <g transform="rotate(7 190 150)">${raisedBox(134, 74, 112, 142, 12)}${lines(146, 92, [64], { size: 9, fill: '#8D9AD0' })}${lines(146, 112, [88, 88, 70, 88, 88, 80, 46], { gap: 12, size: 5 })}
  <path d="M206 66h28v58l-14-11-14 11z" fill="url(#coral)"/></g>`)

/** The waveform of a voice recording. */
export const waveform = () => {
  const bars = Array.from({ length: 40 }, (_, n) => {
    const height = 5 + 23 * Math.abs(Math.sin(n * 0.83) * Math.cos(n * 0.31 + 0.4)) ** 0.8
    return box(
      n * 5,
      Number((16 - height / 2).toFixed(1)),
      3,
      Number(height.toFixed(1)),
      1.5,
      n < 15 ? BLUE : '#B4BEF3',
    )
  })
  return `<svg xmlns="http://www.w3.org/2000/svg" width="200" height="32" viewBox="0 0 198 32">${bars.join('')}</svg>`
}

/** The logo of "World News": a globe with a newspaper page on it. */
export const logo = () =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="240" height="200" viewBox="0 0 240 200" fill="none">
  <circle cx="120" cy="66" r="58" fill="#fff"/>
  <clipPath id="globe"><circle cx="120" cy="66" r="58"/></clipPath>
  <g stroke="#5B74D2" stroke-width="5" clip-path="url(#globe)"><ellipse cx="120" cy="66" rx="25" ry="60"/><path d="M60 66h120M60 37h120M60 95h120"/></g>
  <path d="M96 46h48a8 8 0 0 1 8 8v24a8 8 0 0 1-8 8H96a8 8 0 0 1-8-8V54a8 8 0 0 1 8-8" fill="${INK}"/>
  <path d="M98 59h17M98 66h17M98 73h11" stroke="#fff" stroke-width="3.500" stroke-linecap="round"/><rect x="122" y="56" width="21" height="20" rx="3" fill="${YELLOW}"/>
  <path d="${outlined('World News', { font: 'poppins-latin-800-normal', size: 38, x: 120, y: 172, align: 'middle', spacing: -0.02 })}" fill="#fff"/></svg>`
