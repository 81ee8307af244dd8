import { type Name, personNamed } from '../shared/people'

export interface MessageModel {
  picture: string
  name: string
  text: string
  /** As displayed: "5:45 PM" or "Yesterday". */
  time: string
  /** URL of a smaller copy of `picture` that is bundled with the app. Not shown anywhere. */
  asset: string
  /** The number of unread messages, '0' for none. */
  unread: string
  /** Whether the person is online, shown by a dot. With 'not', there is no dot. */
  online: 'on' | 'off' | 'not'
}

type MessageDetails = Pick<MessageModel, 'text' | 'time' | 'unread' | 'online'>
const messageFrom = (name: Name, details: MessageDetails): MessageModel => {
  const person = personNamed(name)
  return { ...person, ...details, asset: `assets/images/fullApps/amorly/${person.picture}.jpg` }
}
const request: MessageDetails = { text: 'Send you request', time: '11:12 AM', unread: '0', online: 'not' } // sic

export const messageList: readonly MessageModel[] = [
  messageFrom('Jonah', { text: 'Like your photo', time: '5:45 PM', unread: '1', online: 'on' }),
  messageFrom('Freya', { text: 'Like your photo', time: '11:12 AM', unread: '3', online: 'off' }),
  messageFrom('Zoe', { text: 'Like your photo', time: 'Today', unread: '0', online: 'on' }),
  messageFrom('Maya', { text: 'Like your photo', time: 'Yesterday', unread: '1', online: 'on' }),
  messageFrom('Nico', request),
  messageFrom('Robin', request),
  messageFrom('Ella', request),
  messageFrom('Lina', request),
]

export interface ChatMessage {
  text: string
  /** 'sender' for the user's own messages, 'receiver' for those of the other person. */
  side: 'receiver' | 'sender'
  time: string
}

const HOW_ARE_YOU = "Hi i'm good, how about you? what you doing?"
const AT_WORK = "i'm Great, nothing just doing Ui design for our new product."

export const chatList: readonly ChatMessage[] = [
  { text: HOW_ARE_YOU, side: 'receiver', time: '11:12 AM' },
  { text: AT_WORK, side: 'sender', time: '11:12 AM' },
  { text: "Oh Great i'm also working", side: 'receiver', time: '11:15 AM' },
  { text: HOW_ARE_YOU, side: 'receiver', time: '11:15 AM' },
  { text: AT_WORK, side: 'sender', time: '11:16 AM' },
  { text: 'Nothing just doing design.', side: 'sender', time: '11:16 AM' },
]
