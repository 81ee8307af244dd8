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

export const hoodie = {
  from: 'soft-design/ivana.jpg',
  finer: true,
  retouch: [
    [0.61, 0.81, 0.086, 0.038, 0.61, 0.773],
    [0.672, 0.96, 0.058, 0.034, 0.62, 0.916],
  ],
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
  { shows: 'A laughing woman in a hoodie', ...hoodie },
]
