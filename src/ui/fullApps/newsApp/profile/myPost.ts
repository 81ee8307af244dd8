import { type Article, courtDecision, hurricane, sharesFall, suspension } from '../shared/articles'

/** What the user has published, collected and recorded: always the same four. */
export const mypost: readonly Article[] = [
  { ...hurricane, imgurl: 'news1a' },
  { ...courtDecision, imgurl: 'news1b' },
  { ...suspension, imgurl: 'news1c' },
  { ...sharesFall, imgurl: 'news1d' },
]
