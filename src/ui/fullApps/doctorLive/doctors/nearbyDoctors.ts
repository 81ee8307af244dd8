import { alex, casey, type Doctor, elena, jamie, kim, noor, ravi, robin, sam, sasha, toni } from './doctors'

/** A doctor near the user. */
export interface NearByModel {
  image: string
  name: string
  speciality: string
  reviews: string
  rating: number
}

const nearby = (
  { name, image }: Doctor,
  speciality: string,
  reviews: string,
  rating: number,
): NearByModel => ({ name, image, speciality, reviews, rating })

export const nearbyList: readonly NearByModel[] = [
  nearby(noor, 'Child Specialist', '230', 5),
  nearby(elena, 'Eye Specialist', '40', 4),
  nearby(kim, 'Dentist', '100', 3),
  nearby(casey, 'Brain Specialist', '150', 4),
  nearby(alex, 'Mouth Specialist', '220', 5),
  nearby(sam, 'Never Specialist', '350', 5), // sic
  nearby(jamie, 'Child Specialist', '500', 4),
  nearby(ravi, 'Eye Specialist', '120', 3),
  nearby(robin, 'Brain Specialist', '168', 5),
  nearby(toni, 'Mouth Specialist', '350', 4),
  nearby(sasha, 'Never Specialist', '180', 5), // sic
]

export const nearbyListHome = nearbyList.slice(0, 4)
