export interface HotelModel {
  /** The tag under which its picture flies from one page to the next: no two cards share one. */
  id: string
  image: string
  name: string
  /** In dollars, for a night. */
  price: string
  location: string
  address: string
  description: string
  rating: string
  reviews: string
}

const hotels: readonly Omit<HotelModel, 'id'>[] = [
  {
    image: 'hotel_1.jpg',
    name: 'Retro Hotel',
    price: '29',
    location: 'Canada, Ottawa',
    address: '48 Lantern Street, Ottawa, Canada, K1A 0B4',
    description:
      'From the outside this house looks stylish. It has been built with grey bricks and has white marble decorations. Tall, rectangular windows let in enough light to brighten every corner, and they have been placed around the house in a balanced pattern. The house is equipped with a modern kitchen and three bathrooms, and it also has a cozy living room, four bedrooms, a snug dining room and a small cinema. The building is shaped like a short U. The two extensions are linked by an overhanging roof that shades a quiet patio with deep sofas and a fire bowl. The second floor is smaller than the first, which leaves room for two roof terraces with a wide view over the town. The roof is low and flat and is covered with dark slate. One small chimney stands at its side, and a pair of round skylights wakes the rooms below with the first sun. The house itself is surrounded by a well kept garden with herbs, olive trees, a long pool and a path of smooth stones.',
    rating: '4.8',
    reviews: '1502',
  },
  {
    image: 'hotel_2.jpg',
    name: 'Yesteryear Hotel',
    price: '69',
    location: 'China, Beijing',
    address: '16 Plum Blossom Lane, Beijing, China, 100009',
    description:
      'From the outside this house looks snug and comfortable. It has been built with brown stones and has oak wooden decorations. Small, octagon windows add to the overall look of the house and have been added to it in a mostly symmetric way. Behind them waits a spacious kitchen with a long family table and two modern bathrooms, along with a large living room, three bedrooms, a dining area and a library that smells of paper and tea. The building is fairly rounded in shape. It is partially surrounded by wooden overhanging panels that keep the porch dry when it rains. The second floor is bigger than the first, which creates an overhang on two sides. The roof is high, triangular and covered with grey ceramic tiles. Two large chimneys poke out the center of it, and a few small windows let light into the rooms under the beams. The house is surrounded by a beautiful garden with cherry trees, a small pond, and there is always somebody who knows where the best noodles of the quarter are served.',
    rating: '4.5',
    reviews: '4801',
  },
  {
    image: 'hotel_3.jpg',
    name: 'Refresh Resort',
    price: '25',
    location: 'France, Paris',
    address: '7 Rue des Tilleuls, Paris, France, 75011',
    description:
      'From the outside this house looks intimate and cozy. It has been built with white bricks and has blue wooden decorations. Large, half rounded windows brighten the house and give every room a view of the street or the courtyard. The house is equipped with a small kitchen and one large bathroom on each floor, and it also has a comfortable living room, four bedrooms, a generous breakfast room and a bar for the late hours. The building is shaped like an L. The extension reaches into the garden next to that side of the house and ends in a winter garden full of lemon trees. The second floor is the same size as the first and follows the floor below it exactly. The roof is low and slanted to one side and is covered with seagrass. One large chimney sits at the side of the house, and narrow dormers let light into the three small suites under the roof. The garden around the house is quaint, with a fountain, roses along the wall and a swing under the chestnut, and bread comes still warm from the bakery across the road.',
    rating: '5',
    reviews: '5569',
  },
  {
    image: 'hotel_4.jpg',
    name: 'Oceanside Resort',
    price: '89',
    location: 'Finland, Helsinki',
    address: '21 Merituuli Street, Helsinki, Finland, 00150',
    description:
      'From the outside this house looks grandiose. It has been built with yellow bricks and has cypress wooden decorations. Tall, wide windows allow enough light to enter the home and have been added to the house in a symmetric way, each with a view of the sea. The house is equipped with an old fashioned kitchen and two large bathrooms, and it also has a grand living room, five bedrooms, a dining hall and a sauna. The building is shaped like a squared S. The two extensions extend into wooden decks on either side, and from one of them a short stair goes straight down to the beach. The second floor is bigger than the first, so that the rooms above keep the decks dry and cool. The roof is low and square shaped, but one side is longer than the other, and it is covered with brown wood shingles. One small chimney pokes out of its center. The house is surrounded by gentle dunes, a few wind bent pines and a pool, a fire place and more than enough chairs for everybody who wants to watch the sun set.',
    rating: '4',
    reviews: '6633',
  },
  {
    image: 'hotel_5.jpg',
    name: 'Seacoast Hotel',
    price: '36',
    location: 'Kenya, Nairobi',
    address: '105 Acacia Avenue, Nairobi, Kenya, 00100',
    description:
      'From the outside this house looks gorgeous. It has been built with red bricks and has wooden decorations of dark ebony. Short, wide windows keep the heat out during the day and open fully once the evening breeze comes in from the coast. The house is equipped with a grand kitchen and two old fashioned bathrooms, and it also has a cozy living room, two bedrooms, a roomy dining area and a shaded veranda. The building is shaped like a short U. The two extensions are linked by a garden path that runs past acacias and tall grass. The second floor is smaller than the first, which allowed for several balconies on the sides of the house. The roof is high and slanted to one side and is covered with red ceramic tiles. Two small chimneys sit at either side of the house, and some hidden gaps let warm air escape from the rooms below. The house itself is surrounded by a tranquil garden, with a long table for friends and a lawn on which nobody minds bare feet.',
    rating: '3.9',
    reviews: '6969',
  },
  {
    image: 'hotel_6.jpg',
    name: 'Crimson Jewel Hotel',
    price: '86',
    location: 'Japan, Tokyo',
    address: '3 Momiji Street, Tokyo, Japan, 110-0005',
    description:
      'From the outside this house looks very elegant. It has been built with white pine wood and has red brick decorations. Tall, slim windows add to the overall style of the house and have been added to it in a very symmetric way. The house is equipped with a small kitchen and two modern bathrooms, and it also has a large living room, three bedrooms and a tea room with straw mats. The building is square shaped. The house is half surrounded by a covered patio of polished boards, where guests leave their shoes and their worries. The second floor is smaller than the first, which made room for a terrace with a hot bath under the open sky. The roof is low and pyramid shaped and is covered with black ceramic tiles. One large chimney pokes out the center of the roof, and no windows have been added to it. The house itself is surrounded by a simple garden of raked gravel, moss and three maple trees that turn crimson in autumn.',
    rating: '4.8',
    reviews: '8856',
  },
  {
    image: 'hotel_7.jpg',
    name: 'Crimson Jewel Hotel',
    price: '23',
    location: 'Canada, Ottawa',
    address: '260 Maple Grove Road, Ottawa, Canada, K2P 1L4',
    description:
      'From the outside this house looks very elegant. It has been built with red pine wood and has white marble decorations. Wide, rounded windows brighten up the rooms and have been placed around the house in a happy, irregular pattern. The house is equipped with an open kitchen and two large bathrooms, and it also has a small living room, three bedrooms, a generous dining room and a workshop in which skis and bicycles wait for their guests. The building is shaped like a squared S. The two extensions extend into covered patios on either side. The second floor is the same size as the first and carries a gallery that runs around the whole house. The roof is high and triangular, one side longer than the other, and is covered with grey slate that takes a thick hat of snow in winter. Two small chimneys poke out the center of the roof. The house itself is surrounded by maple woods, a clear brook and a neat garden with a wood fired oven, and the lake is never further away than a short walk.',
    rating: '4.8',
    reviews: '1256',
  },
  {
    image: 'hotel_8.jpg',
    name: 'Secret Court Hotel',
    price: '29',
    location: 'China, Beijing',
    address: '105 Acacia Avenue, Nairobi, Kenya, 00100', // sic: the address of the Seacoast Hotel
    description:
      'From the outside this house looks magnificent. It has been built with sandstone and has mahogany wooden decorations. Tall, large windows brighten the halls and have been added to the house in a perfectly symmetric way, while smaller ones look into the hidden court that gave the hotel its name. The house is equipped with a modern kitchen and four bathrooms, and it also has a large living room, five bedrooms and a dining room. The building is shaped like a U around that court, in which an old persimmon tree gives shade all summer. The second floor is the same size as the first, and a wooden gallery leads from door to door, lit by paper lanterns after dark. The roof is high and gently curved and is covered with green ceramic tiles. Two large chimneys rise at either end. The house itself is surrounded by a quiet lane, a tea garden and a fish pond, and whoever steps through the gate soon forgets that one of the largest cities in the world begins right behind it.',
    rating: '4.5',
    reviews: '1265',
  },
]

/** The same hotels for every list, with tags of its own. */
const listOf = (name: string): readonly HotelModel[] =>
  hotels.map((hotel, index) => ({ ...hotel, id: `${name}_${index}` }))

export const hotelList = listOf('hotelList')
export const recommendedHotelList = listOf('recommendedHotelList')
export const topRatedHotelList = listOf('topRatedHotelList')
export const bookMarkedHotelList = listOf('bookMarkedHotelList')
export const popularHotelList = listOf('popularHotelList')
export const trendingHotelList = listOf('trendingHotelList')
export const topCheapestHotelList = listOf('topCheapestHotelList')
