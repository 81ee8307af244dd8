export interface Reply {
  text: string
  /** File name of the writer's picture. */
  profile: string
  date: string
  userName: string
  likeCount: string
  dislikeCount: string
}

export interface Comment extends Reply {
  replyList: readonly Reply[]
}

const faces = {
  Mira: 'user1.png',
  Tomas: 'user2.png',
  Arun: 'user3.png',
  Selin: 'user4.png',
  Jonas: 'user5.png',
}
const writer = (userName: keyof typeof faces) => ({ userName, profile: faces[userName] })
const counts = { likeCount: '100', dislikeCount: '10' }
const reply = (userName: keyof typeof faces): Reply => ({
  ...writer(userName),
  text: 'wow nice news',
  date: '01-May-2021 03:12 PM',
  ...counts,
})

/** These comments are shown under every article. */
export const commentList: readonly Comment[] = [
  {
    ...writer('Mira'),
    text: 'wow nice news',
    date: '01-May-2021 03:12 PM',
    ...counts,
    replyList: [reply('Arun'), reply('Tomas')],
  },
  {
    ...writer('Arun'),
    text: 'good news',
    date: '01-May-2021 03:12 PM',
    ...counts,
    replyList: [],
  },
  {
    ...writer('Tomas'),
    text: 'really nice news',
    date: '01-May-2021 01:59 PM',
    ...counts,
    replyList: [reply('Arun')],
  },
  {
    ...writer('Selin'),
    text: 'perfect news',
    date: '01-May-2021 01:59 PM',
    ...counts,
    replyList: [reply('Tomas')],
  },
  {
    ...writer('Jonas'),
    text: 'great news',
    date: '01-May-2021 01:59 PM',
    ...counts,
    replyList: [reply('Tomas')],
  },
]
