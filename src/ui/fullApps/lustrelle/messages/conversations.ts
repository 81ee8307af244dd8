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
  /** Set on messages that the user has received. All others were sent by the user. */
  isReceived?: true
}

export const chatList: readonly ChatMessage[] = [
  { messageContent: 'Hello', time: '11:12 AM' },
  { messageContent: 'Hello', time: '11:12 AM', isReceived: true },
  { messageContent: "Hi i'm good, how about you? what you doing?", time: '11:12 AM' },
  { messageContent: '', time: '11:12 AM', isaudio: true, isReceived: true },
  {
    messageContent: "i'm Great, nothing just doing Ui design for our new product.",
    time: '11:12 AM',
    isReceived: true,
  },
  { messageContent: "Oh Great i'm also working", time: '11:15 AM' },
]
