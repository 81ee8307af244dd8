import { signal } from '@preact/signals'

/** A doctor in a list. */
export interface CommonModel {
  image: string
  name: string
  rating: string
  /** What they are a specialist in, and where. */
  speciality: string
  /** Whether their heart is filled when the app starts. */
  favorite: boolean
}

/** A person of the pictures' cast. */
export const doctorImage = (letter: string) =>
  `assets/images/fullApps/doctorapp/doctor_images/doctor_${letter}.jpg`

// Their names suit every face, for the lists show each of them with several.
export const robin = { name: 'Dr. Robin Hale', hospital: 'Lakeside Hospital', rating: '4.9(3841 reviews)' }
export const alex = { name: 'Dr. Alex Marlow', hospital: 'Northgate Clinic', rating: '4.8(3400 reviews)' }
export const sam = { name: 'Dr. Sam Whitfield', hospital: 'Elm Park Hospital', rating: '4.9(3821 reviews)' }
export const jamie = {
  name: 'Dr. Jamie Ortega',
  hospital: 'St. Brannoc Hospital',
  rating: '4.8(3321 reviews)',
}
export const noor = { name: 'Dr. Noor Lindqvist', hospital: 'Harbour Clinic', rating: '4.8(3521 reviews)' }

const doctor = (
  letter: string,
  speciality: string,
  { hospital, rating, ...person }: typeof robin,
  favorite: boolean,
  name = person.name,
): CommonModel => ({
  image: doctorImage(letter),
  name,
  rating,
  speciality: `${speciality}-${hospital}`,
  favorite,
})

export const allList: readonly CommonModel[] = [
  doctor('a', 'Cardio Specialist', robin, true),
  doctor('b', 'Eye Specialist', alex, false),
  doctor('c', 'Brain Specialist', sam, true),
  doctor('d', 'Dentist', jamie, true),
  doctor('e', 'Cardio Specialist', noor, false),
  doctor('f', 'Brain Specialist', robin, true),
  doctor('g', 'Eye Specialist', alex, false),
  doctor('h', 'Dentist', sam, true),
  doctor('i', 'Cardio Specialist', jamie, true),
  doctor('j', 'Eye Specialist', noor, true),
]

export const brainList: readonly CommonModel[] = [
  doctor('k', 'Brain Specialist', jamie, true),
  doctor('l', 'Brain Specialist', noor, false),
  doctor('m', 'Brain Specialist', robin, true),
  doctor('n', 'Brain Specialist', alex, false),
  doctor('o', 'Brain Specialist', sam, true),
  doctor('p', 'Brain Specialist', jamie, true),
  doctor('q', 'Brain Specialist', noor, true),
  doctor('r', 'Brain Specialist', robin, true),
  doctor('s', 'Brain Specialist', alex, false),
  doctor('t', 'Brain Specialist', sam, true),
]

export const cardioList: readonly CommonModel[] = [
  doctor('t', 'Cardio Specialist', robin, true),
  doctor('s', 'Cardio Specialist', alex, false),
  doctor('r', 'Cardio', sam, true),
  doctor('q', 'Cardio Specialist', jamie, true),
  doctor('p', 'Cardio Specialist', noor, true),
  doctor('o', 'Cardio Specialist', robin, true),
  doctor('n', 'Cardio Specialist', alex, false),
  doctor('m', 'Cardio Specialist', sam, true),
  doctor('l', 'Cardio', jamie, true),
  doctor('k', 'Cardio Specialist', noor, false),
]

export const eyeList: readonly CommonModel[] = [
  doctor('j', 'Eye Specialist ', sam, true),
  doctor('i', 'Eye Specialist', jamie, true),
  doctor('h', 'Eye Specialist', noor, true),
  doctor('g', 'Eye Specialist', robin, true),
  doctor('f', 'Eye Specialist', alex, false),
  doctor('e', 'Eye Specialist', sam, true),
  doctor('d', 'Eye Specialist', jamie, true),
  doctor('c', 'Eye Specialist', noor, false),
  doctor('b', 'Eye Specialist', robin, true),
  doctor('a', 'Eye Specialist', alex, false),
]

export const dentistList: readonly CommonModel[] = [
  doctor('i', 'Dentist', noor, true),
  doctor('j', 'Dentist', robin, true),
  doctor('k', 'Dentist', alex, false),
  doctor('l', 'Dentist', sam, true),
  doctor('m', 'Dentist', jamie, true),
  doctor('n', 'Dentist', noor, false),
  doctor('o', 'Dentist', robin, true),
  doctor('p', 'Dentist', alex, false),
  doctor('q', 'Dentist', sam, true),
  doctor('r', 'Dentist', jamie, true),
]

export const mouthList: readonly CommonModel[] = [
  doctor('a', 'Mouth Specialist', noor, true, jamie.name),
  doctor('b', 'Mouth Specialist', robin, true),
  doctor('j', 'Mouth Specialist', alex, false),
  doctor('d', 'Mouth Specialist', sam, true),
  doctor('e', 'Mouth Specialist', jamie, true, noor.name),
  doctor('f', 'Mouth Specialist', noor, false),
  doctor('g', 'Mouth Specialist', robin, true),
  doctor('h', 'Mouth Specialist', alex, false),
  doctor('i', 'Mouth Specialist', sam, true),
  doctor('j', 'Mouth Specialist', jamie, true),
]

export const childList: readonly CommonModel[] = [
  doctor('f', 'Child Specialist', noor, false),
  doctor('g', 'Child Specialist', robin, true),
  doctor('h', 'Child Specialist', alex, false),
  doctor('i', 'Child Specialist', sam, true),
  doctor('j', 'Child Specialist', jamie, true),
  doctor('a', 'Child Specialist', noor, true, jamie.name),
  doctor('b', 'Child Specialist', robin, true),
  doctor('j', 'Child Specialist', alex, false),
  doctor('d', 'Child Specialist', sam, true),
  doctor('e', 'Child Specialist', jamie, true, noor.name),
]

export const nerveList: readonly CommonModel[] = [
  // "Never" is sic
  doctor('t', 'Never Specialist', robin, true),
  doctor('s', 'Never Specialist', alex, false),
  doctor('r', 'Never', sam, true),
  doctor('q', 'Never Specialist', jamie, true),
  doctor('p', 'Never Specialist', noor, true),
  doctor('o', 'Never Specialist', robin, true),
  doctor('n', 'Never Specialist', alex, false),
  doctor('m', 'Never Specialist', sam, true),
  doctor('l', 'Never', jamie, true),
  doctor('k', 'Never Specialist', noor, false),
]

/** The user's own favourites. */
export const favoriteList: readonly CommonModel[] = [
  doctor('a', 'Cardio Specialist', robin, true),
  doctor('c', 'Cardio Specialist', alex, false),
  doctor('e', 'Cardio Specialist', sam, true),
  doctor('f', 'Cardio Specialist', jamie, true),
  doctor('h', 'Cardio Specialist', noor, false),
  doctor('i', 'Cardio Specialist', robin, true),
  doctor('k', 'Cardio Specialist', alex, false),
  doctor('m', 'Cardio Specialist', sam, true),
  doctor('o', 'Cardio Specialist', jamie, true),
  doctor('q', 'Cardio Specialist', noor, true),
]

const hearts = signal<ReadonlySet<CommonModel>>(
  new Set(
    [allList, brainList, cardioList, eyeList, dentistList, mouthList, childList, nerveList]
      .flat()
      .filter(({ favorite }) => favorite),
  ),
)

/** Every list shows a doctor's heart alike, until the app ends. */
export const isFavorite = (doctor: CommonModel) => hearts.value.has(doctor)

export function toggleFavorite(doctor: CommonModel) {
  const changed = new Set(hearts.peek())
  if (!changed.delete(doctor)) changed.add(doctor)
  hearts.value = changed
}
