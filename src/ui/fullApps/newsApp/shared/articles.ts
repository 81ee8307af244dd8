export interface Article {
  title: string
  /** The beginning of `desc`. */
  shortdesc: string
  author: string
  desc: string
  /** Name of the article's picture, without folder and extension. */
  imgurl: string
  date: string
  tag: string
}

interface Category {
  id: number
  name: string
}

export const categorylist: readonly Category[] = [
  { id: 1, name: 'Sports' },
  { id: 2, name: 'Entertainment' },
  { id: 3, name: 'Politics' },
  { id: 4, name: 'Technology' },
  { id: 5, name: 'Education' },
  { id: 6, name: 'Health' },
  { id: 7, name: 'Science' },
  { id: 8, name: 'Economy' },
]

type Story = Omit<Article, 'imgurl'>

const story = (summary: Omit<Story, 'desc' | 'tag'>, rest: string): Story => ({
  ...summary,
  desc: summary.shortdesc + rest,
  tag: 'Hot',
})

export const hurricane = story(
  {
    title: 'Hurricane Hanna makes landfall around 5 p.m. on Saturday.',
    shortdesc:
      'Hurricane Hanna battered southern Texas with sustained winds of 75 mph and continued to deliver heavy rain and flash flooding',
    author: 'Marisol Venn',
    date: 'Feb 10,2021',
  },
  ' as it moved inland late Saturday.',
)

export const courtDecision = story(
  {
    title: "Court lets singer Lio Marende's husband fly out for the birth of their baby",
    shortdesc:
      'A judge has lifted the travel ban on the husband of singer Lio Marende for ten days, so that he can be with her when',
    author: 'World News Culture Desk',
    date: 'Jun 12,2020',
  },
  ' their first child is born. He has to leave his second passport with the court and to report by video every evening. “We are packed,” the couple wrote, and thanked the clerk who had stayed late to stamp the order…',
)

export const suspension = story(
  {
    title: 'Winger Dario Quell suspended for three games after late tackle',
    shortdesc:
      'The league has suspended Dario Quell for three games. The winger had seen the red card in the 88th minute of Sunday’s derby,',
    author: 'Tobias Wrenfield',
    date: 'Dec 12,2020',
  },
  ' with his side a goal ahead. The panel watched the scene from six angles and called it “late, but without intent”. His club accepts the decision; he will be back for the last match of the year.',
)

export const sharesFall = story(
  {
    title: 'Norvane Motors stock slides further after its chief loses $15B in a day',
    shortdesc:
      'Shares of the electric-car maker Norvane Motors fell another eight percent on Tuesday, a day after the fortune of its chief had',
    author: 'Ilka Brandmoor',
    date: 'Dec 15,2020',
  },
  ' shrunk by 15 billion dollars. Investors worry about full parking lots behind the factory and about a small model that is a year late. Analysts are divided: some see a bargain, others a car that rolls downhill without its brakes…',
)

/** The remote pictures of each category, by its id. Categories without an entry show the pictures of category 1. */
const pictures: Readonly<Record<number, readonly string[]>> = {
  1: ['news1a', 'news1b', 'news1c', 'news1d', 'news1e', 'news1f', 'news1g'],
  2: ['news3f', 'news3e', 'news3d', 'news3c', 'news3b', 'news3a'],
  3: ['news4a', 'news4b', 'news4c', 'news4d', 'news4e', 'news4f'],
  4: ['news2a', 'news2b', 'news2c', 'news2d', 'news2e'],
  5: ['news5a', 'news5b', 'news5c', 'news5d', 'news5e'],
  6: ['news6a', 'news6b', 'news6c', 'news6d', 'news6e'],
}

/** Returns an article for each picture of a category. From the fourth article on, the text is always the same. */
export const newsList = (category: number): Article[] =>
  (pictures[category] ?? pictures[1] ?? []).map((imgurl, index) => ({
    ...([hurricane, courtDecision, suspension][index] ?? sharesFall),
    imgurl,
  }))
