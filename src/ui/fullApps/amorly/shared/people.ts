import { image, type Picture, portrait } from './pictures'

export interface InterestedModel {
  name: string
}

export interface ProfileModel extends Picture {
  name: string
  job: string
  about: string
  location: string
  interests: readonly InterestedModel[]
}

const MILTON_KEYNES = 'Milton Keynes, United Kingdom'
export const TORONTO = 'Toronto City, Ontario CA'

const designer = (name: string, location: string, picture: Picture): ProfileModel => ({
  name,
  job: 'UX/UI Designer',
  about: `i'm ${name}, a designer with a background in traditional graphic design user interface and experience design based in Milton Keynes.`, // sic
  location,
  interests: [{ name: 'Foods' }, { name: 'Travelling' }, { name: 'Designing' }],
  ...picture,
})

export const profileList: readonly ProfileModel[] = [
  designer('Theo', MILTON_KEYNES, portrait('a')),
  designer('Ines', TORONTO, portrait('b')),
  designer('Maya', MILTON_KEYNES, portrait('c')),
  designer('Jonah', TORONTO, portrait('d')),
  designer('Freya', MILTON_KEYNES, portrait('e')),
  designer('Zoe', TORONTO, portrait('f')),
  designer('Nico', MILTON_KEYNES, portrait('g')),
  designer('Robin', TORONTO, portrait('h')),
  designer('Ella', MILTON_KEYNES, image('i')),
  designer('Lina', TORONTO, portrait('j')),
  designer('Owen', MILTON_KEYNES, portrait('k')),
  designer('Sami', TORONTO, portrait('l')),
]
