import { hurricane } from '../shared/articles'

export interface LiveVideo {
  videoUrl: string
  title: string
  description: string
  imageUrl: string
}

export const livevideolist: readonly LiveVideo[] = ['live1', 'live2', 'live3', 'live4', 'live5'].map(
  (imageUrl) => ({
    videoUrl: 'newsapp/live.mp4',
    title: 'Live Video',
    description: hurricane.desc,
    imageUrl,
  }),
)
