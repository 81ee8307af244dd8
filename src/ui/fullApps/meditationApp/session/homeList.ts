import { type Picture, picture } from '../shared/DemoPicture'

/** One session. Its place in the list is what the screens tell each other. */
export interface HomeModel extends Picture {
  name: string
  subtitle: string
  description: string
  duration: string
  author: string
  /** How far down its picture shows what it is about, 0 to 1. */
  sight: number
  /** Behind the session's texts: how much larger, so that the button does not hide what it is about. */
  closer?: number
}

export const author = 'By Elin Marwood'

const session = (
  name: string,
  subtitle: string,
  rest: string,
  duration: string,
  image: string,
  sight: number,
  closer?: number,
): HomeModel => ({
  name,
  subtitle,
  description: subtitle + rest,
  duration,
  author,
  sight,
  closer,
  ...picture(image),
})

export const homeList: readonly HomeModel[] = [
  session(
    'Sleep',
    'Meditation for sleep should',
    ' feel like sinking into warm water. Let the day go, breath by breath, until ...',
    '10:49',
    'sleep',
    0.42,
  ),
  session(
    'Beginners',
    'Around one in three people suffer',
    ' from restless thoughts. Sit down, follow your breath, and begin with five minutes.',
    '05:15',
    'beginners',
    0.5,
  ),
  session(
    'Reducing Anxiety',
    'You know the rule—no screens',
    ' in the last hour of the day. Put a few slow breaths in their place ...',
    '15:00',
    'reducing-anxiety',
    0.66,
  ),
  session(
    'Stress',
    'How to meditate · Find a quiet',
    ' place, sit upright and let your shoulders sink. Nothing else needs doing now.',
    '12:59',
    'stress',
    0.66,
  ),
  session(
    'Work',
    'During meditation, you focus your',
    ' attention on one thing at a time. Your next task will thank you for it.',
    '10:30',
    'work',
    0.66,
    1.15,
  ),
  session(
    'Self Care',
    'How do you learn to meditate? In',
    ' small steps, and with kindness for the one who is learning ...',
    '25:00',
    'self-care',
    0.58,
  ),
  session('Inner Peace', 'Lorem ipsum dolor sit amet', '', '18:20', 'inner-peace', 0.5, 1.35),
  session(
    'Focus',
    'Research suggests that meditation',
    ' trains attention like a muscle. Ten minutes of stillness, one clear light to follow.',
    '09:11',
    'focus',
    0.45,
  ),
  session(
    'Emotions',
    'Meditation is a practice where an',
    ' observer meets each feeling as it comes, and lets it pass like weather ...',
    '21:20',
    'emotions',
    0.28,
  ),
  session(
    'Relationships',
    "Meditation isn't about becoming a",
    ' different person. It is about being there for the one beside you.',
    '10:30',
    'relationships',
    0.56,
  ),
  session(
    'Kids Meditation',
    'Basic mindfulness meditation is the',
    ' art of noticing: a belly that rises, a belly that falls, a sheep that yawns ...',
    '09:00',
    'kids-meditation',
    0.39,
  ),
]
