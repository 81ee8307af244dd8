import { image, type Picture, portrait } from '../shared/pictures'

export interface SearchModel extends Picture {
  name: string
  location: string
}

export const searchList: readonly SearchModel[] = [
  { name: 'Ines', location: 'Milton Keynes, United Kingdom', ...image('i') },
  { name: 'Theo', location: 'Toronto City, Ontario CA', ...portrait('h') },
  { name: 'Maya', location: 'Milton Keynes, United Kingdom', ...portrait('e') },
  { name: 'Jonah', location: 'Toronto City, Ontario CA', ...portrait('l') },
]
