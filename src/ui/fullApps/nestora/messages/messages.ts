import { owner, user } from '../shared/people'

export interface KavriMessageModel {
  image: string
  title: string
  subTitle: string
  time: string
  hasMessage?: boolean
}

export const messageList: readonly KavriMessageModel[] = [
  {
    image: owner.image,
    title: owner.name,
    subTitle: 'Sorry to say but price is not negotiable',
    time: '25 min',
    hasMessage: true,
  },
  { image: 'chat_2', title: 'Kenji T. Arano', subTitle: 'I call you later.', time: '45 min' },
  { image: 'chat_3', title: 'Odette B. Fall', subTitle: 'Sir, this home is already sold.', time: 'Wed' },
  { image: 'chat_4', title: 'Finn R. Calder', subTitle: 'Not an issue sir', time: 'Fri' },
]

interface KavriChatModel {
  message: string
  side: 'sender' | 'receiver'
}

/** Returns the messages of a chat. They are the same for every partner, except for the name in the greeting. */
export const kavriChatList = (partner: string): readonly KavriChatModel[] => [
  { message: `Hi, ${partner.split(' ')[0]}`, side: 'sender' },
  { message: `I am ${user.name}`, side: 'sender' },
  { message: `Hi, ${user.name}`, side: 'receiver' },
  { message: 'How may I help you?', side: 'receiver' },
  { message: 'I want to buy a new house near the supermarket', side: 'sender' },
  { message: 'and my budget is $13,000', side: 'sender' },
  { message: 'Sorry to say but price is not negotiable', side: 'receiver' },
]
