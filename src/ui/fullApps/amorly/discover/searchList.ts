import { profileList } from '../shared/people'

interface SearchModel {
  picture: string
  name: string
  location: string
}

export const searchList: readonly SearchModel[] = profileList.slice(0, 4)
