/** A session. Pages refer to it by its index in `homeList`. */
export interface HomeModel {
  picture: string
  name: string
  subtitle: string
  description: string
  duration: string
  author: string
  /** The vertical position of the picture's subject, from 0 (top) to 1 (bottom). */
  subjectY: number
  /** The picture's scale on the session's page. Set if that page's button would otherwise cover the subject. */
  pageScale?: number
}

/** The sessions, in the order of the card stack. Cards show only the `subtitle`, with which the description starts. */
const sessions = [
  {
    name: 'Sleep',
    subtitle: 'Meditation for sleep should',
    rest: ' feel like sinking into warm water. Let the day go, breath by breath, until ...',
    duration: '10:49',
    image: 'sleep',
    subjectY: 0.42,
  },
  {
    name: 'Beginners',
    subtitle: 'Around one in three people suffer',
    rest: ' from restless thoughts. Sit down, follow your breath, and begin with five minutes.',
    duration: '05:15',
    image: 'beginners',
    subjectY: 0.5,
  },
  {
    name: 'Reducing Anxiety',
    subtitle: 'You know the rule—no screens',
    rest: ' in the last hour of the day. Put a few slow breaths in their place ...',
    duration: '15:00',
    image: 'reducing-anxiety',
    subjectY: 0.66,
  },
  {
    name: 'Stress',
    subtitle: 'How to meditate · Find a quiet',
    rest: ' place, sit upright and let your shoulders sink. Nothing else needs doing now.',
    duration: '12:59',
    image: 'stress',
    subjectY: 0.66,
  },
  {
    name: 'Work',
    subtitle: 'During meditation, you focus your',
    rest: ' attention on one thing at a time. Your next task will thank you for it.',
    duration: '10:30',
    image: 'work',
    subjectY: 0.66,
    pageScale: 1.15,
  },
  {
    name: 'Self Care',
    subtitle: 'How do you learn to meditate? In',
    rest: ' small steps, and with kindness for the one who is learning ...',
    duration: '25:00',
    image: 'self-care',
    subjectY: 0.58,
  },
  {
    name: 'Inner Peace',
    subtitle: 'Lorem ipsum dolor sit amet',
    rest: '',
    duration: '18:20',
    image: 'inner-peace',
    subjectY: 0.5,
    pageScale: 1.35,
  },
  {
    name: 'Focus',
    subtitle: 'Research suggests that meditation',
    rest: ' trains attention like a muscle. Ten minutes of stillness, one clear light to follow.',
    duration: '09:11',
    image: 'focus',
    subjectY: 0.45,
  },
  {
    name: 'Emotions',
    subtitle: 'Meditation is a practice where an',
    rest: ' observer meets each feeling as it comes, and lets it pass like weather ...',
    duration: '21:20',
    image: 'emotions',
    subjectY: 0.28,
  },
  {
    name: 'Relationships',
    subtitle: "Meditation isn't about becoming a",
    rest: ' different person. It is about being there for the one beside you.',
    duration: '10:30',
    image: 'relationships',
    subjectY: 0.56,
  },
  {
    name: 'Kids Meditation',
    subtitle: 'Basic mindfulness meditation is the',
    rest: ' art of noticing: a belly that rises, a belly that falls, a sheep that yawns ...',
    duration: '09:00',
    image: 'kids-meditation',
    subjectY: 0.32,
  },
]

export const homeList: readonly HomeModel[] = sessions.map(({ rest, image, ...session }) => ({
  ...session,
  description: session.subtitle + rest,
  author: 'By Elin Marwood',
  picture: image,
}))
