import { doctor } from './coat.mjs'

// For a new doctor, use a photograph with a plain background and plain clothes. coat.mjs explains the options.
const people = {
  'man-stubble': {
    from: 'placeholders/profile-picture-man-01.jpg',
    pieces: [
      {
        area: '0,0.7 0.26,0.7 0.27,0.76 0.23,0.85 0.215,1 0,1',
        cloth: 'white',
        is: 'dark',
      },
      {
        area: '0.62,0.73 1,0.73 1,1 0.55,1 0.6,0.88',
        cloth: 'white',
        is: 'dark',
      },
      {
        area: '0.2,0.72 0.3,0.72 0.42,1 0.2,1',
        cloth: 'blue',
        is: 'light',
      },
      {
        area: '0.5,0.78 0.7,0.76 0.7,1 0.48,1',
        cloth: 'blue',
        is: 'light',
      },
    ],
    tubes: ['M 330 640 C 250 760 212 880 200 1010', 'M 570 640 C 660 740 716 860 730 1010'],
  },
  'woman-silver': {
    from: 'placeholders/profile-picture-woman-03.jpg',
    mirror: true,
    pieces: [
      {
        area: '0,0.985 0.08,0.955 0.2,0.915 0.3,0.9 0.39,0.885 0.375,1.1 0,1.1',
        cloth: 'white',
        is: 'dark',
      },
      {
        area: '0.69,0.835 0.74,0.852 0.8,0.858 0.9,0.868 1.1,0.88 1.1,1.1 0.62,1.1',
        cloth: 'white',
        is: 'dark',
      },
      {
        area: '0.36,0.88 0.42,0.88 0.42,1 0.36,1',
        cloth: 'blue',
        is: 'light',
      },
      {
        area: '0.6,0.84 0.7,0.84 0.7,1 0.55,1',
        cloth: 'blue',
        is: 'light',
      },
    ],
    tubes: ['M 420 800 C 350 890 318 950 306 1010', 'M 650 800 C 735 890 765 950 775 1010'],
    marks: [
      [275, 443, 33, 24],
      [680, 418, 44, 25],
    ],
  },
  'man-fade': {
    from: 'placeholders/profile-picture-man-02.jpg',
    mirror: true,
    pieces: [
      {
        area: '0,1 0.05,0.972 0.17,0.915 0.325,0.85 0.33,1.1 0,1.1',
        cloth: 'white',
        is: 'light',
        light: 1.22,
        lift: 22,
      },
      {
        area: '0.725,0.745 0.77,0.79 0.83,0.835 0.93,0.9 1,0.965 1,1.1 0.5,1.1 0.6,0.9',
        cloth: 'white',
        is: 'light',
        light: 1.22,
        lift: 22,
      },
      {
        area: '0.32,0.83 0.36,0.84 0.41,0.95 0.46,1 0.325,1',
        cloth: 'blue',
        is: 'light',
      },
      {
        area: '0.68,0.72 0.725,0.755 0.51,1 0.4,1 0.4,0.94',
        cloth: 'blue',
        is: 'light',
      },
    ],
    tubes: ['M 420 760 C 330 850 290 930 278 1010', 'M 640 700 C 770 780 790 900 770 1010'],
  },
  'woman-smooth': {
    from: 'placeholders/profile-picture-woman-04.jpg',
    hall: 'window',
    pieces: [
      {
        area: '0,0.8 0.42,0.8 0.42,1 0,1',
        cloth: 'white',
        is: 'light',
        light: 1.12,
        lift: 28,
      },
      {
        area: '0.6,0.82 1,0.82 1,1 0.6,1',
        cloth: 'white',
        is: 'light',
        light: 1.12,
        lift: 28,
      },
    ],
    tubes: ['M 360 760 C 250 860 225 940 215 1010', 'M 600 760 C 730 870 752 940 760 1010'],
  },
  'woman-long': {
    from: 'placeholders/profile-picture-woman-01.jpg',
    pieces: [
      {
        area: '0,0.74 1,0.74 1,1.1 0,1.1',
        cloth: 'teal',
        is: 'light',
        light: 0.98,
        lift: 10,
      },
    ],
    tubes: ['M 345 745 C 300 850 290 930 285 1010', 'M 610 745 C 660 850 665 930 668 1010'],
    hall: 'window',
    zoom: [0.03, 0.065, 0.845],
  },
  'man-clipboard': {
    from: 'agency-team/1.jpg',
    pieces: [
      {
        area: '0,0.55 1,0.55 1,1.1 0,1.1',
        cloth: 'white',
        is: 'light',
        light: 0.95,
        lift: 36,
      },
    ],
    tubes: ['M 400 580 C 330 700 320 850 316 1010', 'M 640 580 C 700 700 712 760 715 830'],
    mirror: true,
    zoom: [0.12, 0.08, 0.86],
  },
  'woman-curls': {
    from: 'placeholders/profile-picture-woman-02.jpg',
    pieces: [
      {
        area: '0,0.8 1,0.8 1,1.1 0,1.1',
        cloth: 'navy',
        is: 'light',
        plain: 9,
        light: 1.1,
      },
    ],
    tubes: ['M 440 860 C 425 920 420 960 418 1010', 'M 700 800 C 770 880 790 940 800 1010'],
  },
  'man-quiff': {
    from: 'material-faces/marc.jpg',
    light: 1.25,
    pieces: [
      {
        area: '0,0.6 0.33,0.6 0.355,0.7 0.45,0.8 0.57,0.79 0.665,0.71 0.7,0.6 1,0.6 1,1.1 0,1.1',
        cloth: 'navy',
        is: 'dark',
        plain: 7,
      },
    ],
    tubes: ['M 360 640 C 300 760 280 880 275 1010', 'M 660 640 C 720 760 735 880 740 1010'],
  },
  'woman-laughing': {
    from: 'landing-page/testimonials-1.jpg',
    pieces: [
      {
        area: '0,0.68 1,0.68 1,1.1 0,1.1',
        cloth: 'teal',
        is: 'red',
        red: 0.62,
        light: 1.5,
        lift: 95,
      },
    ],
    tubes: ['M 390 780 C 320 850 300 930 292 1010', 'M 620 780 C 680 860 700 930 706 1010'],
  },
  'woman-fringe': {
    from: 'notus/team-4-470x470.png',
    pieces: [
      {
        area: '0,0.84 0.2,0.86 0.34,0.95 0.34,1.1 0,1.1',
        cloth: 'plum',
        is: 'red',
        red: 0.29,
        light: 1,
        lift: 60,
      },
      {
        area: '0.7,0.95 0.86,0.84 1,0.84 1,1.1 0.7,1.1',
        cloth: 'plum',
        is: 'red',
        red: 0.29,
        light: 1,
        lift: 60,
      },
      {
        area: '0.34,0.955 0.7,0.955 0.7,1.1 0.34,1.1',
        cloth: 'plum',
        is: 'red',
        red: 0.29,
        light: 1,
        lift: 60,
      },
    ],
    tubes: ['M 300 880 C 250 930 235 970 230 1010', 'M 620 900 C 690 940 705 975 710 1010'],
    hall: 'window',
    zoom: [0, 0.02, 1],
  },
  'woman-bun': {
    from: 'placeholders/profile.png',
    hall: 'window',
    pieces: [
      {
        area: '0,0.8 0.12,0.74 0.24,0.84 0.4,0.88 0.52,0.845 0.6,0.77 0.64,0.7 1,0.66 1,1.1 0,1.1',
        cloth: 'navy',
        is: 'light',
        light: 1.15,
        lift: 30,
        least: 45,
      },
    ],
    tubes: ['M 300 850 C 270 900 262 950 260 1010', 'M 610 760 C 680 850 700 930 705 1010'],
    zoom: [0.1, 0, 0.9],
  },
}

export default {
  all: { grain: 0 },
  pictures: Object.fromEntries(
    Object.entries(people).map(([name, look]) => [name, { make: () => doctor(look) }]),
  ),
}
