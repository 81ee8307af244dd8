// What the salon's lists show, in their order.

export interface Service {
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

export const sliderList = ['slider_b', 'slider_c', 'slider_a', 'slider_d', 'slider_e'].map((name) => ({
  picture: name,
  title: 'Hurry up! Valid till 5th July',
}))

export const recentlyvisitedlist = [
  { picture: 'shop_7', title: 'Raphael Beauty Shop' },
  { picture: 'shop_10', title: 'Mike Spa Center' },
  { picture: 'shop_14', title: 'Velourine' },
]

export const ADDRESS = 'Spa Salon - Near PalletMall, Woodland Hills'

export const shoplist = ['shop_6', 'shop_11', 'shop_4'].map((name) => ({
  picture: name,
  title: 'Mounrich Spa Services',
  price: '15$',
  rating: '4.8 (1900 ratings)',
  address: ADDRESS,
}))

const bookable = (name: string, title: string) => ({
  picture: name,
  title,
  feature: 'Hair. Nail. Facial',
  address: ADDRESS,
})

export const bookappointmentlist = [
  bookable('shop_4', 'Four Season  Fashion'), // sic: two blanks
  bookable('shop_11', 'Plush Beauty Lounge'),
  bookable('shop_6', 'Four Season  Fashion'),
  bookable('shop_14', 'Plush Beauty Lounge'),
  bookable('shop_10', 'Four Season  Fashion'),
  bookable('shop_7', 'Plush Beauty Lounge'),
]

const LOB =
  "A lob haircut is a women's hairstyle that ends between the chin and the collarbone. It suits straight and wavy hair alike, and frames every face. Ask for soft layers if your hair is thick."

const hairstyle = (name: string, title: string, discount = '') => ({
  picture: name,
  title,
  discount,
  time: '2 hour',
  price: '$50',
  desc: LOB,
})

export const hairstylelist = [
  hairstyle('style_1', 'U - Shape cut', '-20%'),
  hairstyle('style_2', 'Bob/Lob Cut', '-20%'),
  hairstyle('style_5', 'Medium Length Layer Cut'),
  hairstyle('style_9', 'V - Shape cut', '-20%'),
]

export const serviceimagelist: readonly string[] = [
  'style_3',
  'style_4',
  'style_6',
  'style_7',
  'style_8',
  'style_9',
  'style_1',
  'style_2',
  'style_5',
]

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

export const reviewList = [
  'user_5',
  'user_6',
  'user_7',
  'user_8',
  'user_9',
  'user_4',
  'user_3',
  'user_2',
].map((name) => ({ picture: name, name: 'Robin', rate: 4, time: '2 days ago', desc: LOB }))

export const slottimelist = [
  '09:00 AM',
  '09:30 AM',
  '10:00 AM',
  '10:30 AM',
  '11:00 AM',
  '11:30 AM',
  '12:00 PM',
  '12:30 PM',
  '01:00 PM',
  '01:30 PM',
  '02:00 PM',
  '02:30 PM',
  '03:00 PM',
  '03:30 PM',
  '04:00 PM',
  '04:30 PM',
  '05:00 PM',
  '05:30 PM',
  '06:00 PM',
  '06:30 PM',
]

export interface Conversation {
  picture: string
  name: string
  lastmsg: string
  time: string
  unreadcount: number
}

export const msgUserlist: readonly Conversation[] = [
  { picture: 'user_2', name: 'Sienna Marlowe', lastmsg: 'Hello', time: '10 min', unreadcount: 0 },
  {
    picture: 'user_3',
    name: 'Jonas Feldt',
    lastmsg: "we'll meet you soon at tokyo",
    time: '3 hr',
    unreadcount: 5,
  },
  { picture: 'user_4', name: 'Clara Winther', lastmsg: 'Hello..', time: '1 day', unreadcount: 0 },
  {
    picture: 'user_9',
    name: 'Noor Castellan',
    lastmsg: "Hi i'm good, how about you? what you doing?",
    time: '5 July',
    unreadcount: 0,
  },
  {
    picture: 'user_8',
    name: 'Elias Brandt',
    lastmsg: "we'll meet you soon at tokyo",
    time: '20 June',
    unreadcount: 3,
  },
  {
    picture: 'user_7',
    name: 'Yuna Takeda',
    lastmsg: "Hi i'm good, how about you? what you doing?",
    time: '20 May',
    unreadcount: 0,
  },
  {
    picture: 'user_6',
    name: 'Dario Venn',
    lastmsg: "we'll meet you soon at tokyo",
    time: '1 May',
    unreadcount: 0,
  },
  {
    picture: 'user_5',
    name: 'Maeve Collis',
    lastmsg: "Hi i'm good, how about you? what you doing?",
    time: '20 April',
    unreadcount: 0,
  },
]

export interface ChatMessage {
  messageContent: string
  time: string
  isaudio?: true
  /** Of whoever wrote it; the user's own messages have none. */
  from?: string
}

const partner = 'user_5'

export const chatList: readonly ChatMessage[] = [
  { messageContent: 'Hello', time: '11:12 AM' },
  { messageContent: 'Hello', time: '11:12 AM', from: partner },
  { messageContent: "Hi i'm good, how about you? what you doing?", time: '11:12 AM' },
  { messageContent: '', time: '11:12 AM', isaudio: true, from: partner },
  {
    messageContent: "i'm Great, nothing just doing Ui design for our new product.",
    time: '11:12 AM',
    from: partner,
  },
  { messageContent: "Oh Great i'm also working", time: '11:15 AM' },
]
