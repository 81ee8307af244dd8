import { type PlaylistModel, playList } from '../shared/music'

export type PodcastModel = PlaylistModel

/** As the playlists, whose numbers they go on from. */
export const podcastList: readonly PodcastModel[] = playList.map((list) => ({
  ...list,
  id: String(Number(list.id) + playList.length),
}))
