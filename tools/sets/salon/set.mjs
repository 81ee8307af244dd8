// The people are cut out of photographs. portraits.py shows them in the same light, in front of the same backdrop. Only
// `header-woman` is made by ringlets.py and has a transparent background.
const places = `barber basins blush desk front lilac loft sage`
/**
 * The salons that also have an upright picture, which fills a phone's screen. The numbers say how far its middle is
 * moved sideways, in metres.
 */
const upright = { barber: 0, basins: -0.3, desk: 0.35, lilac: 0, loft: 0, sage: 0 }
const slides = `care colour cut spa style`
const rendered = { size: [960, 640], contrast: 0.35, saturation: 1.04 }

export default {
  all: { grain: 0 },
  pictures: {
    'style-curly-bob': {
      scene: [
        'portraits',
        'soft-design/brooke.jpg',
        { width: 934, band: 22, key: 12 },
        {
          box: [0.455, 0.195, 0.56],
          mute: 0.8,
          clothes: '0.55,0.64 0.64,0.56 1,0.5 1.1,1.1 0.36,1.1 0.42,0.82 0.48,0.72',
        },
      ],
    },
    'style-textured-bob': {
      scene: [
        'portraits',
        'argon-faces/team-3.jpg',
        { width: 1000, band: 14, key: 7 },
        {
          box: [0.46, -0.06, 0.82],
          mute: 0.8,
          clothes: '-0.1,0.6 0.25,0.68 0.5,0.85 0.75,0.75 1.1,0.8 1.1,1.1 -0.1,1.1',
        },
      ],
    },
    'style-long-waves': {
      scene: [
        'portraits',
        'argon-dashboard/team-1.jpg',
        { width: 1000, band: 20, key: 5, add: ['0.77,0.61 0.825,0.67 0.84,0.8 0.93,0.91 1,0.89 1,1 0.75,1'] },
        { box: [0.53, 0.15, 0.85] },
      ],
    },
    'style-box-braids': {
      scene: [
        'portraits',
        'soft-design/kal-visuals.jpg',
        {
          width: 934,
          band: 12,
          key: 10,
          add: [
            '0.794,0.597 0.964,0.7387 0.974,0.825 0.85,0.81 0.8,0.7875',
            '0.82,0.813 0.972,0.828 0.9,0.945 0.82,0.963',
            '0.55,0.54 0.74,0.6 0.75,1.2 0.25,1.2 0.25,0.825',
          ],
        },
        {
          box: [0.52, 0.045, 0.58],
          mute: 0.85,
          clothes: '-0.1,0.8 0.3,0.8 0.62,0.55 0.8,0.5 1.1,0.5 1.1,1.1 -0.1,1.1',
        },
      ],
    },
    'style-balayage': {
      scene: [
        'portraits',
        'strapi-blog/sarahbaker@strapi.io.jpg',
        { width: 1300, band: 16 },
        { box: [0.5, 0.012, 0.99] },
      ],
    },
    'style-glossy-waves': {
      scene: [
        'portraits',
        'placeholders/profile-picture-woman-05.jpg',
        { width: 1000, band: 18 },
        { box: [0.52, 0, 0.99] },
      ],
    },
    'style-quiff': {
      scene: [
        'portraits',
        'argon-dashboard/team-3.jpg',
        {
          width: 1000,
          band: 12,
          key: 8,
          add: ['0.293,0.29 0.35,0.28 0.375,0.31 0.35,0.37 0.315,0.37 0.293,0.33'],
        },
        {
          box: [0.5, 0, 0.85],
          mute: 0.5,
          clothes: '-0.1,0.6 0.4,0.6 0.7,0.6 1.1,0.6 1.1,1.1 -0.1,1.1',
        },
      ],
    },
    'style-vivid-colour': {
      scene: [
        'portraits',
        'argon-faces/ali-pazani.jpg',
        { width: 1200, band: 14 },
        { box: [0.485, -0.03, 0.7], blue: true },
      ],
    },
    'style-short-curls': {
      scene: [
        'portraits',
        'placeholders/profile-picture-woman-06.jpg',
        { width: 1000, band: 20 },
        { box: [0.5, 0, 0.99] },
      ],
    },
    'header-man': {
      scene: [
        'portraits',
        'strapi-blog/daviddoe@strapi.io.jpg',
        { width: 1300, band: 16 },
        { box: [0.5, -0.04, 0.98], size: [1120, 560], place: 0.227, flip: true, lamp: [0.62, 0.3] },
      ],
      size: [960, 480],
    },
    'header-woman': { scene: ['ringlets', 'soft-design/ivana.jpg'], size: [1200, 600] },
    ...Object.fromEntries(
      places.split(' ').map((name) => [`salon-${name}`, { scene: ['salon', name], ...rendered }]),
    ),
    ...Object.fromEntries(
      Object.entries(upright).map(([name, aside]) => [
        `salon-${name}-upright`,
        { scene: ['salon', name, aside], ...rendered, size: [824, 1830], most: 190_000 },
      ]),
    ),
    ...Object.fromEntries(
      slides
        .split(' ')
        .map((name) => [`promo-${name}`, { scene: ['slides', name], ...rendered, size: [960, 480] }]),
    ),
  },
}
