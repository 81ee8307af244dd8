import { alex, doctorImage, jamie, noor, robin, sam } from './doctors'

/** A doctor in the neighbourhood. */
export interface NearByModel {
  image: string
  name: string
  speciality: string
  reviews: string
  rating: number
}

const nearby = (
  letter: string,
  name: string,
  speciality: string,
  reviews: string,
  rating: number,
): NearByModel => ({ image: doctorImage(letter), name, speciality, reviews, rating })

export const nearbyList: readonly NearByModel[] = [
  nearby('e', robin.name, 'Child Specialist', '230', 5),
  nearby('p', alex.name, 'Eye Specialist', '40', 4),
  nearby('g', sam.name, 'Dentist', '100', 3),
  nearby('q', jamie.name, 'Brain Specialist', '150', 4),
  nearby('r', noor.name, 'Mouth Specialist', '220', 5),
  nearby('s', alex.name, 'Never Specialist', '350', 5), // sic
  nearby('k', robin.name, 'Child Specialist', '500', 4),
  nearby('l', jamie.name, 'Eye Specialist', '120', 3),
  nearby('m', 'Dr. Casey Brandt', 'Brain Specialist', '168', 5),
  nearby('n', 'Dr. Kim Aldana', 'Mouth Specialist', '350', 4),
  nearby('o', 'Dr. Sasha Iverson', 'Never Specialist', '180', 5), // sic
]

export const nearbyListHome = nearbyList.slice(0, 4)
