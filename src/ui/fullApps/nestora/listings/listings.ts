import { address } from '../shared/people'

/** The basic facts of a listing. The cards under "Near You" show only these. */
export interface NearYou {
  image: string
  title: string
  des: string
  address: string
  rs: string
  /** Whether the listing is on the user's wish list. */
  like: boolean
}

export interface FeatureView extends NearYou {
  bed: string
  baths: string
  sqft: string
}

const nearYou = (
  image: string,
  title: string,
  des: string,
  house: number,
  rs: string,
  like: boolean,
): NearYou => ({ image, title, des, address: address(house), rs, like })

const listing = (
  image: string,
  title: string,
  des: string,
  house: number,
  [bed, baths, sqft]: readonly [bed: string, baths: string, sqft: string],
  rs: string,
  like: boolean,
): FeatureView => ({ ...nearYou(image, title, des, house, rs, like), bed, baths, sqft })

export const featureList: readonly FeatureView[] = [
  listing('f_img_1', 'Apartments', 'Alpha Towers', 35, ['2', '3', '1650 sqft'], '$5,000', true),
  listing('f_img_2', 'Home', 'Alpha Home', 25, ['3', '2', '1650 sqft'], '$5,500', false),
  listing('f_img_3', 'Apartments', 'Alpha Towers', 15, ['2', '3', '1650 sqft'], '$6,600', true),
]

export const nearYouList: readonly NearYou[] = [
  nearYou('near_img_1', 'Home', 'Velmora Home', 35, '$16,000', true),
  nearYou('near_img_-1', 'Home', 'Best Home', 25, '$11,000', false),
  nearYou('near_img_-2', 'Apartment', 'Alpha Towers', 10, '$5,000', true),
]

export const recommendedList: readonly FeatureView[] = [
  listing('f_img_2', 'Home', 'Alpha Home', 45, ['3', '2', '1250 sqft'], '$11,000', true),
  listing('f_img_7', 'Apartments', 'Alpha Towers', 35, ['2', '3', '1650 sqft'], '$6,000', false),
  listing('f_img_6', 'Home', 'Best Home', 11, ['3', '2', '1350 sqft'], '$15,000', true),
]

export const allProperties: readonly FeatureView[] = [
  listing('f_img_1', 'Apartments', 'Alpha Towers', 35, ['2', '3', '1650 sqft'], '$5,000', true),
  listing('f_img_2', 'Home', 'Alpha Towers', 25, ['3', '2', '1650 sqft'], '$5,500', false),
  listing('f_img_3', 'Apartments', 'Alpha Towers', 15, ['2', '3', '1650 sqft'], '$5,600', true),
  listing('f_img_4', 'Apartments', 'Alpha Towers', 20, ['3', '4', '1650 sqft'], '$6,000', false),
  listing('f_img_6', 'Home', 'Alpha Towers', 22, ['2', '3', '1650 sqft'], '$6,500', true),
  listing('f_img_7', 'Apartments', 'Alpha Towers', 45, ['3', '1', '1650 sqft'], '$6,600', false),
  listing('f_img_1', 'Apartments', 'Alpha Towers', 10, ['2', '2', '1650 sqft'], '$7,000', true),
]

export const favorites: readonly FeatureView[] = [
  listing('f_img_1', 'Apartments', 'Alpha Towers', 35, ['2', '3', '1650 sqft'], '$5,000', true),
  listing('f_img_2', 'Home', 'Alpha Towers', 25, ['3', '2', '1650 sqft'], '$5,500', true),
  listing('f_img_3', 'Apartments', 'Alpha Towers', 15, ['2', '3', '1650 sqft'], '$5,600', true),
]
