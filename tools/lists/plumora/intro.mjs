// The three welcome pages: people before a plain wall, low enough for the words above them.
const HEIGHT = 1830

/** Sets a photograph at the foot of the page; its upper edge, a plain wall, is laid on again and again up to the top. */
function taller(photo, [x, width, height]) {
  const top = HEIGHT - height
  const strip = Math.round(height * 0.08)
  const layers = [{ ...photo, at: [x, top, width, height] }]
  for (let y = top - strip, n = 1; y > -strip; y -= strip, n++)
    layers.push({
      ...photo,
      crop: [0, 0, 1, strip / height],
      // every other one stands on its head, so that the edges meet
      ...(n % 2 && { turn: 180, mirror: true }),
      at: [x, y, width, strip],
    })
  return { layers }
}

export const intro = [
  {
    shows: 'A smiling woman in a striped dress',
    ...taller({ from: 'soft-design/kal-visuals.jpg' }, [-58, 962, 1443]),
  },
  {
    shows: 'A woman in a red jumper',
    ...taller({ from: 'soft-design/brooke.jpg' }, [-140, 1040, 1560]),
  },
  {
    shows: 'A woman with long hair before a pink wall',
    ...taller({ from: 'soft-design/team-1.jpg', finer: true }, [-200, 1250, 1250]),
  },
]
