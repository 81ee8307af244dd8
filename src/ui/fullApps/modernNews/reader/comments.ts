export interface Reply {
  text: string
  /** The file of the writer's picture. */
  profile: string
  date: string
  userName: string
  likeCount: string
  dislikeCount: string
}

export interface Comment extends Reply {
  replyList: readonly Reply[]
}

const counts = { likeCount: '100', dislikeCount: '10' }
const reply = (userName: string): Reply => ({
  text: 'wow nice news',
  profile: 'user3.png',
  date: '01-May-2021 03:12 PM',
  userName,
  ...counts,
})

/** The same below every article. */
export const commentList: readonly Comment[] = [
  {
    text: 'wow nice news',
    profile: 'user1.png',
    date: '01-May-2021 03:12 PM',
    userName: 'Mira',
    ...counts,
    replyList: [reply('Arun'), reply('Tomas')],
  },
  {
    text: 'good news',
    profile: 'user3.png',
    date: '01-May-2021 03:12 PM',
    userName: 'Arun',
    ...counts,
    replyList: [],
  },
  {
    text: 'really nice news',
    profile: 'user3.png',
    date: '01-May-2021 01:59 PM',
    userName: 'Tomas',
    ...counts,
    replyList: [reply('Arun')],
  },
  {
    text: 'perfect news',
    profile: 'user4.png',
    date: '01-May-2021 01:59 PM',
    userName: 'Selin',
    ...counts,
    replyList: [reply('Tomas')],
  },
  {
    text: 'great news',
    profile: 'user5.png',
    date: '01-May-2021 01:59 PM',
    userName: 'Jonas',
    ...counts,
    replyList: [reply('Tomas')],
  },
]
