import { type PlaylistModel, playList } from '../shared/music'

/** As the playlists, whose numbers they go on from. */
export const podcastList: readonly PlaylistModel[] = playList.map((list) => ({
  ...list,
  id: String(Number(list.id) + playList.length),
}))
