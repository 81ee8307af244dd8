import { type PlaylistModel, playList } from '../shared/music'

/** The same as the playlists, with the numbers that follow theirs. */
export const podcastList: readonly PlaylistModel[] = playList.map((list) => ({
  ...list,
  id: String(Number(list.id) + playList.length),
}))
