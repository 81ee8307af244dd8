interface InterestedModel {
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

/** The picture for each name, so that a person looks the same in every list. */
const faces = {
  Theo: 'profile_a',
  Ines: 'profile_b',
  Maya: 'profile_c',
  Jonah: 'profile_d',
  Freya: 'profile_e',
  Zoe: 'profile_f',
  Nico: 'profile_g',
  Robin: 'profile_h',
  Ella: 'profile_i',
  Lina: 'profile_j',
  Owen: 'profile_k',
  Sami: 'profile_l',
}
export type Name = keyof typeof faces

export const personNamed = (name: Name) => ({ name, picture: faces[name] })

const designer = (name: Name, location: string): ProfileModel => ({
  ...personNamed(name),
  job: 'UX/UI Designer',
  about: `i'm ${name}, a designer with a background in traditional graphic design user interface and experience design based in ${location.split(',')[0]}.`, // sic
  location,
  interests: [{ name: 'Foods' }, { name: 'Travelling' }, { name: 'Designing' }],
})

export const profileList: readonly ProfileModel[] = [
  designer('Theo', MILTON_KEYNES),
  designer('Ines', TORONTO),
  designer('Maya', MILTON_KEYNES),
  designer('Jonah', TORONTO),
  designer('Freya', MILTON_KEYNES),
  designer('Zoe', TORONTO),
  designer('Nico', MILTON_KEYNES),
  designer('Robin', TORONTO),
  designer('Ella', MILTON_KEYNES),
  designer('Lina', TORONTO),
  designer('Owen', MILTON_KEYNES),
  designer('Sami', TORONTO),
]
