import { type PlaylistModel, playList } from '../shared/music'

/** The podcasts are copies of the playlists. Their ids start after the last id of a playlist. */
export const podcastList: readonly PlaylistModel[] = playList.map((list) => ({
  ...list,
  id: String(Number(list.id) + playList.length),
}))
