// Data that several of the salon's pages show.

interface Service {
  id: number
  img: string
  title: string
}

export const serviceList: readonly Service[] = [
  { id: 1, img: 'facial', title: 'Facial' },
  { id: 2, img: 'haircut', title: 'Haircut' },
  { id: 3, img: 'nails', title: 'Nails' },
  { id: 4, img: 'spa', title: 'Spa' },
  { id: 5, img: 'waxing', title: 'Waxing' },
  { id: 6, img: 'coloring', title: 'Coloring' },
  { id: 7, img: 'massage', title: 'Massage' },
]

export interface Salon {
  picture: string
  title: string
  address: string
}

export const ADDRESS = 'Spa Salon - Near PalletMall, Woodland Hills'

export const specialistimglist = [
  { picture: 'user_2', name: 'Sienna' },
  { picture: 'user_3', name: 'Jonas' },
  { picture: 'user_4', name: 'Clara' },
  { picture: 'user_5', name: 'Maeve' },
  { picture: 'user_6', name: 'Dario' },
  { picture: 'user_7', name: 'Yuna' },
  { picture: 'user_8', name: 'Elias' },
  { picture: 'user_9', name: 'Noor' },
]
