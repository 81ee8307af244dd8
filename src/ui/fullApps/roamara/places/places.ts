import { pictureFiles } from '../shared/pictures'

export interface ReviewModel {
  name: string
  /** Score out of 10. It is intentionally shown on a scale of 5 stars without being halved, so all stars are filled. */
  score: string
  text: string
}

export interface Place {
  picture: string
  name: string
  price: string
  text: string
  reviews: readonly ReviewModel[]
  previews: readonly string[]
}

export interface SliderModel extends Place {
  location: string
}

export interface CategoryModel extends Place {
  small: string
}

export interface TopTripsModel extends Place {
  location: string
  isNew: boolean
}

export const loremIpsum =
  "Lorem Ipsum is simply dummy text of the printing and typesetting industry. Lorem Ipsum has been the industry's standard dummy text ever since the 1500s, when an unknown printer took a galley of type and scrambled it to make a type specimen book. It has survived not only five centuries, but also the leap into electronic typesetting, remaining essentially unchanged. It was popularised in the 1960s with the release of Letraset sheets containing Lorem Ipsum passages, and more recently with desktop publishing software like Aldus PageMaker including versions of Lorem Ipsum."

const review: ReviewModel = {
  name: 'ISOLDE WHITCOMBE',
  score: '9.2',
  text: 'Praesent egestas, lacus vitae porta rutrum, nibh sem varius felis, a cursus arcu velit est.',
}

/** The data that is the same for all places. */
const shared = {
  text: loremIpsum,
  reviews: [review, review, review, review],
  previews: ['detail_image_a', 'detail_image_b', 'detail_image_c', 'detail_video_a'],
}

export const sliderList: readonly SliderModel[] = [
  {
    name: 'Tower Bridge',
    location: 'London, United Kingdom',
    price: '$100',
    picture: 'slide_image_a',
    ...shared,
  },
  {
    name: 'Burj Khalifa',
    location: 'Downtown Dubai, United Arab Emirates',
    price: '$229',
    picture: 'slide_image_b',
    ...shared,
  },
  {
    name: 'The CN Tower',
    location: 'Bremner Blvd, Toronto, ON, Canada',
    price: '$111',
    picture: 'slide_image_c',
    ...shared,
  },
  {
    name: 'British Columbia',
    location: 'Vancouver, Canada',
    price: '$329',
    picture: 'slide_image_d',
    ...shared,
  },
]

export const categoryList: readonly CategoryModel[] = [
  {
    name: 'Mountains',
    price: '$111',
    picture: 'category_a',
    small: 'category_small_a',
    ...shared,
  },
  { name: 'Forest', price: '$229', picture: 'category_b', small: 'category_small_b', ...shared },
  { name: 'Beach', price: '$529', picture: 'category_c', small: 'category_small_c', ...shared },
  { name: 'Adventure', price: '$219', picture: 'category_d', small: 'category_small_d', ...shared },
]

// sic: each name ends with a comma
export const topTripsList: readonly TopTripsModel[] = [
  {
    name: 'Colosseum,',
    location: 'Rome',
    price: '$229',
    isNew: false,
    picture: 'toptrip_a',
    ...shared,
  },
  {
    name: 'Milford Sound,',
    location: 'New Zealand',
    price: '$100',
    isNew: true,
    picture: 'toptrip_b',
    ...shared,
  },
  {
    name: 'Fairy Pools,',
    location: 'Scotland',
    price: '$199',
    isNew: false,
    picture: 'toptrip_c',
    ...shared,
  },
  {
    name: 'Rainbow mountaine,', // sic
    location: 'China',
    price: '$109',
    isNew: true,
    picture: 'toptrip_d',
    ...shared,
  },
  {
    name: 'Railay Beach,',
    location: 'Thailand',
    price: '$159',
    isNew: false,
    picture: 'toptrip_e',
    ...shared,
  },
]

const lists = { slider: sliderList, toptrips: topTripsList, category: categoryList }

/** Identifies a place by its list and its index in that list. */
export interface PlaceKey {
  type: keyof typeof lists
  index: number
}

export const placeAt = ({ type, index }: PlaceKey) => lists[type][index] as Place

/** Returns the value of `data-preload` for a place: the first pictures on its page. */
export const firstPictures = (place: Place) => pictureFiles(place, ...place.previews.slice(0, 3))

/** Value of `data-preload`: the first pictures on the home page. */
export const homePictures = pictureFiles(...sliderList.slice(0, 1), ...topTripsList.slice(0, 2))
