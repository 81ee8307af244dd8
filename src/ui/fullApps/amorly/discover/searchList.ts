export interface SearchModel {
  picture: string
  name: string
  location: string
}

export const searchList: readonly SearchModel[] = [
  { name: 'Ines', location: 'Milton Keynes, United Kingdom', picture: 'image_i' },
  { name: 'Theo', location: 'Toronto City, Ontario CA', picture: 'profile_h' },
  { name: 'Maya', location: 'Milton Keynes, United Kingdom', picture: 'profile_e' },
  { name: 'Jonah', location: 'Toronto City, Ontario CA', picture: 'profile_l' },
]
