export interface MessageModel {
  picture: string
  name: string
  text: string
  /** As it is shown. */
  time: string
  /** The same face, small, as it comes with the app. */
  asset: string
  /** '0' for none. */
  unread: string
  /** 'not' shows no presence. */
  online: 'on' | 'off' | 'not'
}

type News = Pick<MessageModel, 'text' | 'time' | 'unread' | 'online'>
const from = (name: string, letter: string, news: News): MessageModel => ({
  name,
  ...news,
  picture: `profile_${letter}`,
  asset: `assets/images/fullApps/amorly/profile_${letter}.jpg`,
})
const request: News = { text: 'Send you request', time: '11:12 AM', unread: '0', online: 'not' } // sic

export const messageList: readonly MessageModel[] = [
  from('Jonah', 'd', { text: 'Like your photo', time: '5:45 PM', unread: '1', online: 'on' }),
  from('Freya', 'j', { text: 'Like your photo', time: '11:12 AM', unread: '3', online: 'off' }),
  from('Zoe', 'b', { text: 'Like your photo', time: 'Today', unread: '0', online: 'on' }),
  from('Maya', 'c', { text: 'Like your photo', time: 'Yesterday', unread: '1', online: 'on' }),
  from('Nico', 'w', request),
  from('Robin', 'h', request),
  from('Ella', 'v', request),
  from('Lina', 'y', request),
]

export interface ChatMessage {
  text: string
  /** Who wrote it: the other one is the 'receiver'. */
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
