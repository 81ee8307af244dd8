import { type Article, courtDecision, hurricane, sharesFall, suspension } from '../shared/articles'

/** What the user has published, collected and recorded: always the same four. */
export const mypost: readonly Article[] = [
  { ...hurricane, imgurl: 'news1a', image: 'newsapp/news1a.jpg' },
  { ...courtDecision, imgurl: 'news1f', image: 'newsapp/news1f.jpg' },
  { ...suspension, imgurl: 'news1b', image: 'newsapp/news1b.jpg' },
  { ...sharesFall, imgurl: 'news1c', image: 'newsapp/news1c.jpg' },
]
