export interface Track {
  name: string
  albumName: string
  stars: number
  imageAsset: string
  duration: string
}

const picture = (name: string) => `assets/images/animatedScreens/musicAnimation/${name}.jpg`

export const tracks: readonly Track[] = [
  {
    name: 'Glass Hearts',
    albumName: 'Afterglow',
    stars: 5,
    imageAsset: picture('music_a'),
    duration: '00:05',
  },
  {
    name: 'Paper Moons',
    albumName: 'Afterglow',
    stars: 5,
    imageAsset: picture('music_b'),
    duration: '00:03',
  },
  {
    name: 'Salt and Static',
    albumName: 'Slow Thunder',
    stars: 5,
    imageAsset: picture('music_c'),
    duration: '00:4', // sic
  },
]
