export interface Film {
  name: string
  /** Name of the film's picture, a wide still without text. */
  imgurl: string
}
/** A film whose title is a separate picture, which is placed over the still. */
export interface TitledFilm extends Film {
  title: string
}
/** A film that also has a poster, in portrait format. */
export interface PosterFilm extends Film {
  poster: string
}

const still = (number: number, name: string): TitledFilm => ({
  name,
  imgurl: `slider_${number}`,
  title: `assets/images/fullApps/reelwick/titles/slider_${number}.svg`,
})

const poster = (number: number, name: string): PosterFilm => ({
  name,
  imgurl: `movie_${number}_still`,
  poster: `movie_${number}`,
})

/** The films for the home page's sliders, by the number in their pictures' file names. Videos use the same pictures. */
export const stills = {
  1: still(1, 'Robin Vesper'),
  2: still(2, 'The Lilac Canal'),
  3: still(3, 'Saffron Getaway'),
  4: still(4, 'The Glasswalkers'),
  5: still(5, 'Camp Nightjar'),
  6: still(6, 'Pulse District'),
  7: still(7, 'The Tenth Chair'),
  8: still(8, 'Ninth Wave Summer'),
  9: still(9, 'Dusk Has a Name'),
  10: still(10, 'Ellis Marrow'),
  11: still(11, 'Sable Quince'),
  12: still(12, 'Corin Ashdown'),
  13: still(13, 'Whitefall Pass'),
  14: still(14, 'Velvet Distortion'),
  15: still(15, 'Three Keels Down'),
  16: still(16, 'The Gilded Pond'),
  17: still(17, 'Nine Panes of Glass'),
  18: still(18, 'Lastlight Road'),
  19: still(19, 'Isle of Small Kings'),
  20: still(20, 'Brickyard Romeo'),
}

export const posters = {
  1: poster(1, 'Neon Halcyon'),
  2: poster(2, 'Captain Puffling'),
  3: poster(3, 'The Blue Parlour'),
  4: poster(4, 'The Amplifier Saint'),
  10: poster(10, 'Marigold, Apparently'),
  11: poster(11, 'Madame Ledger'),
  12: poster(12, 'Orbit of Mild Regret'),
  13: poster(13, 'The Balloon Clerk'),
  14: poster(14, 'The Man Under the Antlers'),
  15: poster(15, 'The Crimson Ferryman'),
}
