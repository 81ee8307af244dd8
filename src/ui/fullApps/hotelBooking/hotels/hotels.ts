export interface HotelModel {
  /**
   * The `data-shared` tag of the hotel's picture, which flies from a `HotelTile` to the hotel's page. No two tiles on a
   * page have the same `id`.
   */
  id: string
  image: string
  name: string
  /** Price per night in dollars. */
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
      'From the outside this house looks stylish. It has been built with yellow bricks and has white marble decorations. Tall, rectangular windows let in enough light to brighten every corner, and each of them has a small iron balcony with a box of green. The house is equipped with a modern kitchen and three bathrooms on each floor, and it also has a cozy living room, four bedrooms, a snug dining room and a small cinema. The building is shaped like a short U. The two extensions hold a quiet patio between them, with deep sofas and a fire bowl. The second floor is the same size as the first, and from its corner rooms there is a wide view over the town. The roof is steep and is covered with dark blue slate. Two small chimneys stand at its side, and a row of white dormers wakes the rooms below it with the first sun. The house itself is surrounded by round box trees, and blue striped awnings shade the windows of its restaurant on the street.',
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
      'From the outside this house looks snug and comfortable. It has been built with brown stones and has walnut wooden decorations. Large windows from the floor to the ceiling add to the overall look of the house and have been added to it in a mostly symmetric way. Behind them waits a spacious kitchen with a long family table and two modern bathrooms, along with a large living room with green velvet sofas, three bedrooms, a dining area and a library that smells of green tea. The building is tall and fairly slim in shape. It is partially surrounded by wooden overhanging panels that keep the porch dry when it rains. The second floor is bigger than the first, which creates an overhang on two sides. The roof is flat and covered with grey ceramic tiles. Two small chimneys poke out the center of it, and the suites right below look out over the towers of the city. The house is surrounded by a beautiful garden with cherry trees, and there is always somebody who knows where the best noodles are served.',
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
      'From the outside this house looks intimate and cozy. It has been built with white bricks and has cedar wooden decorations. Large, half rounded windows brighten the house and give every room a view of the street or the courtyard. The house is equipped with a small kitchen and one large bathroom on each floor, and it also has a comfortable living room, four bedrooms, a generous breakfast room and a bar for late hours. The building is shaped like an L. The extension reaches into the courtyard next to that side of the house and ends in a winter garden full of lemon trees. The second floor is the same size as the first and follows the floor below it exactly. The roof is flat and is covered with wooden boards, as it is the best room of all. One large chimney sits at its side, and between olive trees and strings of lamps lies a long pool high above the city. The garden around the house is quaint, with a fountain and roses along the wall, and bread comes still warm from the bakery across the road.',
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
      'From the outside this house looks grandiose. It has been built with white bricks and has cypress wooden decorations. Tall, round arches allow enough light to enter the rooms and have been added to the house in a symmetric way, each with a balcony of its own. The house is equipped with an old fashioned kitchen and two large bathrooms, and it also has a grand living room, five bedrooms, a dining hall and a sauna. The building is shaped like a long I. The side that faces the water opens onto a terrace all along, and from one end of it a short path goes straight down to the beach. The second floor is the same size as the first, and its balconies keep the loungers below them dry and cool. The roof is flat and square shaped, and it is covered with pale stone on which guests meet for the sunset. One slim chimney pokes out of its center. The house is surrounded by fine sand, tall palms and a very long pool, with chairs enough for all who want to see it.',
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
      'From the outside this house looks gorgeous. It has been built with white bricks and has wooden decorations of dark ebony. Wide, arched windows keep the heat out during the day and open fully once the evening breeze comes in from the coast. The house is equipped with a grand kitchen and two old fashioned bathrooms, and it also has a cozy living room, two bedrooms, a roomy dining area and a shaded veranda. The building is shaped like a short U. The two extensions are linked by a garden path that runs past lavender and tall grass. The second floor is smaller than the first, which allowed for several balconies on the sides of the house. The roof is flat and is covered with white ceramic tiles. Two small chimneys sit at either side of the house, and some hidden gaps let warm air escape from the rooms below. The house itself is surrounded by a wide terrace with tall palms, where dinner is served under strings of lamps while the sun sinks into the sea.',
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
      'From the outside this house looks very elegant. It has been built with white pine wood and has red brick decorations. Tall, slim windows add to the overall style of the house and have been added to it in a very symmetric way. The house is equipped with a small kitchen and two modern bathrooms, and it also has a large living room, three bedrooms under white beams and a tea room with straw mats. The building is square shaped. The house is half surrounded by a covered patio of polished boards, where guests leave their shoes and their worries. The second floor is smaller than the first, which made room for balconies with a view of the open sea. The roof is low and pyramid shaped and is covered with black ceramic tiles. One large chimney pokes out the center of the roof, and no windows have been added to it. The house itself is surrounded by a simple garden of raked gravel, moss and three maple trees that turn as crimson as jewels each autumn.',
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
      'From the outside this house looks very elegant. It has been built with red pine wood and has white marble decorations. Wide windows brighten up the rooms, and red geraniums bloom on the balconies before them all summer. The house is equipped with an open kitchen and two large bathrooms, and it also has a small living room, three bedrooms, a generous dining room and a workshop in which skis and bicycles wait for their guests. The building is shaped like a square. Its ground floor of pale stone opens onto a terrace. The second floor is the same size as the first and carries a gallery that runs along the whole front. The roof is wide and triangular and is covered with brown shingles that take a thick hat of snow in winter. One small chimney pokes out the center of the roof. The house itself is surrounded by fir trees, a clear little brook and a wide green meadow full of wild flowers, and the lake and the mountains are never further away than a short walk.',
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
      'From the outside this house looks magnificent. It has been built with pink sandstone and has white marble decorations. Tall, large windows brighten the halls and have been added to the house in a perfectly symmetric way, while small ones look in on the hidden court that gave the hotel its name. The house is equipped with a modern kitchen and four bathrooms, and it also has a large living room, five bedrooms and a dining room. The building is shaped like a U around that court, in which an old persimmon tree gives shade all summer. The second floor is the same size as the first, and a wooden gallery leads from door to door, lit by paper lanterns after dark. The roof is steep and is covered with dark blue slate. Two large chimneys rise at either end. The house itself is surrounded by a quiet street, a tea garden and a fish pond, and whoever steps through the gate below the striped awnings soon forgets that one of the largest cities in the world begins right behind it.',
    rating: '4.5',
    reviews: '1265',
  },
]

/** Returns a list of all hotels. Every list contains the same hotels, but with different ids. */
const listOf = (name: string): readonly HotelModel[] =>
  hotels.map((hotel, index) => ({ ...hotel, id: `${name}_${index}` }))

export const hotelList = listOf('hotelList')
export const recommendedHotelList = listOf('recommendedHotelList')
export const topRatedHotelList = listOf('topRatedHotelList')
export const bookMarkedHotelList = listOf('bookMarkedHotelList')
export const popularHotelList = listOf('popularHotelList')
export const trendingHotelList = listOf('trendingHotelList')
export const topCheapestHotelList = listOf('topCheapestHotelList')
