import { type Article, courtDecision, hurricane, sharesFall, suspension } from '../shared/articles'

/** The user's texts, videos, sounds and bookmarks: the same four articles for each. */
export const mypost: readonly Article[] = [
  { ...hurricane, imgurl: 'news1a' },
  { ...courtDecision, imgurl: 'news1b' },
  { ...suspension, imgurl: 'news1c' },
  { ...sharesFall, imgurl: 'news1d' },
]
