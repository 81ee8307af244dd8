export interface InterestedModel {
  name: string
}

export interface ProfileModel {
  picture: string
  name: string
  job: string
  about: string
  location: string
  interests: readonly InterestedModel[]
}

const MILTON_KEYNES = 'Milton Keynes, United Kingdom'
export const TORONTO = 'Toronto City, Ontario CA'

const designer = (name: string, location: string, picture: string): ProfileModel => ({
  name,
  job: 'UX/UI Designer',
  about: `i'm ${name}, a designer with a background in traditional graphic design user interface and experience design based in Milton Keynes.`, // sic
  location,
  interests: [{ name: 'Foods' }, { name: 'Travelling' }, { name: 'Designing' }],
  picture,
})

export const profileList: readonly ProfileModel[] = [
  designer('Theo', MILTON_KEYNES, 'profile_a'),
  designer('Ines', TORONTO, 'profile_b'),
  designer('Maya', MILTON_KEYNES, 'profile_c'),
  designer('Jonah', TORONTO, 'profile_d'),
  designer('Freya', MILTON_KEYNES, 'profile_e'),
  designer('Zoe', TORONTO, 'profile_f'),
  designer('Nico', MILTON_KEYNES, 'profile_g'),
  designer('Robin', TORONTO, 'profile_h'),
  designer('Ella', MILTON_KEYNES, 'image_i'),
  designer('Lina', TORONTO, 'profile_j'),
  designer('Owen', MILTON_KEYNES, 'profile_k'),
  designer('Sami', TORONTO, 'profile_l'),
]
