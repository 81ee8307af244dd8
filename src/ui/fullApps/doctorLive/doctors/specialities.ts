import {
  brainList,
  type CommonModel,
  cardioList,
  childList,
  dentistList,
  eyeList,
  mouthList,
  nerveList,
} from './doctors'

/** A speciality, as shown on a card. */
export interface SpecialistModel {
  name: string
  icon: string
  doctorCount: string
  color: string
  doctors: readonly CommonModel[]
}

export const homeSpecialities: readonly SpecialistModel[] = [
  { name: 'Cardio ', icon: 'hear_beat.svg', doctorCount: '252', color: '#f44336', doctors: cardioList },
  { name: 'Dental', icon: 'tooth.svg', doctorCount: '165', color: '#607d8b', doctors: dentistList },
  { name: 'Eye', icon: 'eye.svg', doctorCount: '263', color: '#2196f3', doctors: eyeList },
]

export const specialities: readonly SpecialistModel[] = [
  {
    name: 'Cardio Specialist',
    icon: 'hear_beat.svg',
    doctorCount: '252',
    color: '#f44336',
    doctors: cardioList,
  },
  {
    name: 'Dental Specialist',
    icon: 'tooth.svg',
    doctorCount: '165',
    color: '#607d8b',
    doctors: dentistList,
  },
  { name: 'Eye Specialist', icon: 'eye.svg', doctorCount: '263', color: '#2196f3', doctors: eyeList },
  { name: 'Brain Specialist', icon: 'brain.svg', doctorCount: '252', color: '#4caf50', doctors: brainList },
  { name: 'Mouth Specialist', icon: 'mouth.svg', doctorCount: '165', color: '#3f51b5', doctors: mouthList },
  {
    name: 'Child Specialist',
    icon: 'child_care.svg',
    doctorCount: '263',
    color: '#795548',
    doctors: childList,
  },
  { name: 'Nerve Specialist', icon: 'nerve.svg', doctorCount: '252', color: '#9c27b0', doctors: nerveList },
  {
    name: 'Dental Specialist',
    icon: 'tooth.svg',
    doctorCount: '165',
    color: '#00bcd4',
    doctors: dentistList,
  },
  { name: 'Eye Specialist', icon: 'eye.svg', doctorCount: '263', color: '#cddc39', doctors: eyeList },
]
