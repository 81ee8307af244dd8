// The pictures of the three welcome pages, with one product each. The top is left empty for the page's text.
const WIDTH = 824
const HEIGHT = 1830

/** A photograph whose paper background is extended upwards to fill the page. */
const page = (shows, thing, top, side, x = (WIDTH - side) / 2) => {
  const photo = { from: `sets/fashion/${thing}.webp`, finer: true }
  const height = side * 1.25
  return {
    shows,
    layers: [
      { ...photo, crop: [0.02, 0, 0.96, 0.02], blur: 12, at: [0, 0, WIDTH, HEIGHT] },
      {
        layers: [
          photo,
          {
            svg: `<svg xmlns="http://www.w3.org/2000/svg" width="${side}" height="${height}"><linearGradient id="f" x2="0" y2="1"><stop stop-opacity="0"/><stop offset=".16"/></linearGradient><path fill="url(#f)" d="M0 0h${side}v${height}H0z"/></svg>`,
            blend: 'dest-in',
          },
        ],
        at: [x, top, side, height],
      },
    ],
  }
}

export const intro = [
  page('A summer dress with small flowers', 'dress-front', 560, 1016),
  page('A brown leather bag', 'handbag-side', 560, 1016),
  page('A cream cable-knit jumper', 'jumper-front', 718, 890),
]
