import { personNamed } from '../shared/people'

export interface SearchModel {
  picture: string
  name: string
  location: string
}

export const searchList: readonly SearchModel[] = [
  { ...personNamed('Ines'), location: 'Milton Keynes, United Kingdom' },
  { ...personNamed('Theo'), location: 'Toronto City, Ontario CA' },
  { ...personNamed('Maya'), location: 'Milton Keynes, United Kingdom' },
  { ...personNamed('Jonah'), location: 'Toronto City, Ontario CA' },
]
