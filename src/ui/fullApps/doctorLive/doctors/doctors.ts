import { signal } from '@preact/signals'

/** A doctor in a list. */
export interface CommonModel {
  image: string
  name: string
  rating: string
  /** The speciality and the hospital, such as "Dentist-Lakeside Hospital". */
  speciality: string
  /** Whether the heart in the doctor's row is filled when the app starts. */
  favorite: boolean
}

export interface Doctor {
  name: string
  image: string
  hospital: string
  rating: string
}

/** Returns the URL of a person's photo, named after the first word of `name`: `morgan.jpg` for "Morgan Ellis". */
export const portraitUrl = (name: string) =>
  `assets/images/fullApps/doctorapp/doctor_images/${name.split(' ')[0]?.toLowerCase()}.jpg`

const person = (letter: string, name: string, hospital: string, rating: string): Doctor => ({
  name: `Dr. ${name}`,
  image: portraitUrl(`doctor_${letter}`),
  hospital,
  rating,
})

// All lists in the app use these constants, so that a doctor has the same photo everywhere.
export const robin = person('a', 'Robin Hale', 'Lakeside Hospital', '4.9(3841 reviews)')
export const alex = person('b', 'Alex Marlow', 'Northgate Clinic', '4.8(3400 reviews)')
export const sam = person('c', 'Sam Whitfield', 'Elm Park Hospital', '4.9(3821 reviews)')
export const jamie = person('d', 'Jamie Ortega', 'St. Brannoc Hospital', '4.8(3321 reviews)')
export const noor = person('e', 'Noor Lindqvist', 'Harbour Clinic', '4.8(3521 reviews)')
export const ravi = person('f', 'Ravi Menon', 'Lakeside Hospital', '4.9(3841 reviews)')
export const kim = person('g', 'Kim Aldana', 'Northgate Clinic', '4.8(3400 reviews)')
export const casey = person('h', 'Casey Brandt', 'Elm Park Hospital', '4.9(3821 reviews)')
export const toni = person('i', 'Toni Averill', 'St. Brannoc Hospital', '4.8(3321 reviews)')
export const sasha = person('j', 'Sasha Iverson', 'Harbour Clinic', '4.8(3521 reviews)')
export const elena = person('k', 'Elena Costa', 'Lakeside Hospital', '4.9(3841 reviews)')

const doctor = (
  speciality: string,
  { name, image, hospital, rating }: Doctor,
  favorite: boolean,
): CommonModel => ({ name, image, rating, speciality: `${speciality}-${hospital}`, favorite })

export const allList: readonly CommonModel[] = [
  doctor('Cardio Specialist', robin, true),
  doctor('Eye Specialist', alex, false),
  doctor('Brain Specialist', sam, true),
  doctor('Dentist', jamie, true),
  doctor('Cardio Specialist', noor, false),
  doctor('Brain Specialist', ravi, true),
  doctor('Eye Specialist', kim, false),
  doctor('Dentist', casey, true),
  doctor('Cardio Specialist', toni, true),
  doctor('Eye Specialist', sasha, true),
]

export const brainList: readonly CommonModel[] = [
  doctor('Brain Specialist', elena, true),
  doctor('Brain Specialist', kim, false),
  doctor('Brain Specialist', casey, true),
  doctor('Brain Specialist', toni, false),
  doctor('Brain Specialist', sasha, true),
  doctor('Brain Specialist', robin, true),
  doctor('Brain Specialist', alex, true),
  doctor('Brain Specialist', sam, true),
  doctor('Brain Specialist', jamie, false),
  doctor('Brain Specialist', noor, true),
]

export const cardioList: readonly CommonModel[] = [
  doctor('Cardio Specialist', noor, true),
  doctor('Cardio Specialist', jamie, false),
  doctor('Cardio', sam, true),
  doctor('Cardio Specialist', alex, true),
  doctor('Cardio Specialist', robin, true),
  doctor('Cardio Specialist', sasha, true),
  doctor('Cardio Specialist', toni, false),
  doctor('Cardio Specialist', casey, true),
  doctor('Cardio', kim, true),
  doctor('Cardio Specialist', elena, false),
]

export const eyeList: readonly CommonModel[] = [
  doctor('Eye Specialist ', sasha, true),
  doctor('Eye Specialist', toni, true),
  doctor('Eye Specialist', casey, true),
  doctor('Eye Specialist', kim, true),
  doctor('Eye Specialist', ravi, false),
  doctor('Eye Specialist', noor, true),
  doctor('Eye Specialist', jamie, true),
  doctor('Eye Specialist', sam, false),
  doctor('Eye Specialist', alex, true),
  doctor('Eye Specialist', robin, false),
]

export const dentistList: readonly CommonModel[] = [
  doctor('Dentist', toni, true),
  doctor('Dentist', sasha, true),
  doctor('Dentist', elena, false),
  doctor('Dentist', kim, true),
  doctor('Dentist', casey, true),
  doctor('Dentist', robin, false),
  doctor('Dentist', alex, true),
  doctor('Dentist', sam, false),
  doctor('Dentist', jamie, true),
  doctor('Dentist', noor, true),
]

export const mouthList: readonly CommonModel[] = [
  doctor('Mouth Specialist', robin, true),
  doctor('Mouth Specialist', alex, true),
  doctor('Mouth Specialist', sasha, false),
  doctor('Mouth Specialist', jamie, true),
  doctor('Mouth Specialist', noor, true),
  doctor('Mouth Specialist', ravi, false),
  doctor('Mouth Specialist', kim, true),
  doctor('Mouth Specialist', casey, false),
  doctor('Mouth Specialist', toni, true),
  doctor('Mouth Specialist', sam, true),
]

export const childList: readonly CommonModel[] = [
  doctor('Child Specialist', ravi, false),
  doctor('Child Specialist', kim, true),
  doctor('Child Specialist', casey, false),
  doctor('Child Specialist', toni, true),
  doctor('Child Specialist', sasha, true),
  doctor('Child Specialist', robin, true),
  doctor('Child Specialist', alex, true),
  doctor('Child Specialist', sam, false),
  doctor('Child Specialist', jamie, true),
  doctor('Child Specialist', noor, true),
]

export const nerveList: readonly CommonModel[] = [
  // sic: "Never" instead of "Nerve"
  doctor('Never Specialist', noor, true),
  doctor('Never Specialist', jamie, false),
  doctor('Never', sam, true),
  doctor('Never Specialist', alex, true),
  doctor('Never Specialist', robin, true),
  doctor('Never Specialist', sasha, true),
  doctor('Never Specialist', toni, false),
  doctor('Never Specialist', casey, true),
  doctor('Never', kim, true),
  doctor('Never Specialist', elena, false),
]

/** The doctors on the favourites page. The hearts in other lists have no effect on it. */
export const favoriteList: readonly CommonModel[] = [
  doctor('Cardio Specialist', robin, true),
  doctor('Cardio Specialist', sam, false),
  doctor('Cardio Specialist', noor, true),
  doctor('Cardio Specialist', ravi, true),
  doctor('Cardio Specialist', casey, false),
  doctor('Cardio Specialist', toni, true),
  doctor('Cardio Specialist', elena, false),
  doctor('Cardio Specialist', alex, true),
  doctor('Cardio Specialist', sasha, true),
  doctor('Cardio Specialist', jamie, true),
]

const hearts = signal<ReadonlySet<CommonModel>>(
  new Set(
    [allList, brainList, cardioList, eyeList, dentistList, mouthList, childList, nerveList]
      .flat()
      .filter(({ favorite }) => favorite),
  ),
)

/** Whether a doctor's heart is filled. Each list has its own hearts, which keep their state until the app is closed. */
export const isFavorite = (doctor: CommonModel) => hearts.value.has(doctor)

export function toggleFavorite(doctor: CommonModel) {
  const changed = new Set(hearts.peek())
  if (!changed.delete(doctor)) changed.add(doctor)
  hearts.value = changed
}
