// The illustrations of the dialogs, and their background pattern.

/** Bamboo leaves and confetti, all in one colour, since the dialog tints them. */
function pattern() {
  const leaf = 'M0 0c9-13 22-17 36-14C30-1 17 6 0 0z'
  const things = []
  // Scatter the shapes in staggered rows, with small offsets that are the same on every run.
  let n = 0
  for (let row = 0; row < 7; row++)
    for (let column = 0; column < 7; column++) {
      n++
      const x = 12 + column * 64 + (row % 2) * 32 + ((n * 37) % 17) - 8
      const y = 18 + row * 54 + ((n * 23) % 15) - 7
      const turn = (n * 73) % 360
      const kind = n % 5
      const shape = [
        `<path d="${leaf}"/><path d="${leaf}" transform="rotate(62)"/>`,
        '<circle r="5.500" fill="none" stroke="#000" stroke-width="3"/>',
        '<path d="M-8 0a8 8 0 0 1 8-8M0 8a8 8 0 0 0 8-8" fill="none" stroke="#000" stroke-width="3" stroke-linecap="round"/>',
        '<path d="M0-9 2.400-2.400 9 0 2.400 2.400 0 9-2.400 2.400-9 0-2.400-2.400z"/>',
        '<circle r="3.500"/><circle cx="13" cy="5" r="2"/>',
      ][kind]
      const opacity = kind === 0 ? 0.35 : 0.6
      things.push(
        `<g opacity="${opacity}" transform="translate(${x} ${y}) rotate(${turn}) scale(1.25)">${shape}</g>`,
      )
    }
  return `<svg xmlns="http://www.w3.org/2000/svg" width="412" height="366" viewBox="0 0 412 366">${things.join('')}</svg>`
}

export default {
  files: [
    { path: 'assets/images/dialogs/opps_not_internet.svg', art: 'dialogs/offline.svg' },
    { path: 'assets/images/dialogs/panda.svg', art: 'dialogs/panda.svg' },
    { path: 'assets/images/dialogs/info.svg', art: 'dialogs/info.svg' },
    { path: 'assets/images/dialogs/pattern.svg', svg: pattern() },
  ],
}
