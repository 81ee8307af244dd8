import { type PlaylistModel, playList } from '../shared/music'

/** Copies of the playlists. Their ids continue those of the playlists. */
export const podcastList: readonly PlaylistModel[] = playList.map((list) => ({
  ...list,
  id: String(Number(list.id) + playList.length),
}))
