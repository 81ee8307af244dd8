import { remoteUrl } from '@/toolkit/pictures/store'

export interface MusicModel {
  id: string
  name: string
  imgurl: string
  musicUrl: string
  artistName: string
}

export interface SingerModel {
  id: string
  name: string
  imgurl: string
  artistsMusicList: readonly MusicModel[]
}

export interface PlaylistModel extends SingerModel {
  artistName: string
}

const picture = (name: string) => `assets/images/fullApps/music/${name}`
const song = (name: string) => remoteUrl(`music/${name}`)

const names = {
  talia: 'Talia Moreau',
  jonas: 'Jonas Wilder',
  noor: 'Noor Valence',
  mateo: 'Mateo Arvane',
  imani: 'Imani Solace',
  kofi: 'Kofi Larkin',
  freya: 'Freya Lindqvar',
  rosa: 'Rosa Delmonte',
  elias: 'Elias Okvara',
}

const track = (
  id: string,
  name: string,
  cover: string,
  file: string,
  artist: keyof typeof names,
): MusicModel => ({ id, name, imgurl: picture(cover), musicUrl: song(file), artistName: names[artist] })

export const musicsList: readonly MusicModel[] = [
  track('1', 'River Journey', 'cover_river.jpg', 'river.m4a', 'talia'),
  track('2', 'Singing Bowl', 'cover_bowl.jpg', 'bowl.m4a', 'jonas'),
  track('3', 'Singing Bowl', 'cover_bowl_2.jpg', 'river.m4a', 'jonas'),
  track('4', 'Singing Bowl', 'cover_bowl_3.jpg', 'river.m4a', 'jonas'),
  track('5', 'Singing Bowl', 'cover_bowl_4.jpg', 'crowd.m4a', 'jonas'),
  track('6', 'Singing Bowl', 'cover_bowl_5.jpg', 'rain.m4a', 'jonas'),
  track('7', 'Singing Bowl', 'cover_bowl_6.jpg', 'sheep.m4a', 'jonas'),
  track('8', 'Jupiter', 'cover_jupiter.jpg', 'jupiter.m4a', 'noor'),
  track('9', 'Rustling leaves', 'cover_leaves.jpg', 'leaves.m4a', 'mateo'),
  track('10', 'Counting Sheep', 'cover_sheep.jpg', 'sheep.m4a', 'imani'),
  track('11', 'Rain on tent', 'cover_rain.jpg', 'rain.m4a', 'kofi'),
  track('12', 'Crowd', 'cover_crowd.jpg', 'crowd.m4a', 'freya'),
  track('13', 'Wind in Trees', 'cover_wind.jpg', 'bowl.m4a', 'rosa'),
]

/** Returns a singer. Every singer and every playlist has the same songs: all of them. */
const singer = (id: string, artist: keyof typeof names, portrait: string): SingerModel => ({
  id,
  name: names[artist],
  imgurl: picture(portrait),
  artistsMusicList: musicsList,
})

export const singerList: readonly SingerModel[] = [
  singer('1', 'talia', 'singer1.jpg'),
  singer('2', 'jonas', 'singer2.jpg'),
  singer('3', 'noor', 'singer3.jpg'),
  singer('4', 'mateo', 'singer4.jpg'),
  singer('5', 'imani', 'singer5.jpg'),
  singer('6', 'kofi', 'singer6.jpg'),
  singer('7', 'freya', 'singer7.jpg'),
  singer('8', 'rosa', 'singer8.jpg'),
  singer('9', 'elias', 'singer9.jpg'),
]

const playlist = (id: string, name: string, cover: string, artist: keyof typeof names): PlaylistModel => ({
  id,
  name,
  imgurl: picture(cover),
  artistName: names[artist],
  artistsMusicList: musicsList,
})

export const playList: readonly PlaylistModel[] = [
  playlist('1', 'River Journey', 'cover_river.jpg', 'talia'),
  playlist('2', 'Singing Bowl', 'cover_bowl.jpg', 'jonas'),
  playlist('3', 'Jupiter', 'cover_jupiter.jpg', 'noor'),
  playlist('4', 'Rustling leaves', 'cover_leaves.jpg', 'mateo'),
  playlist('5', 'Counting Sheep', 'cover_sheep.jpg', 'imani'),
  playlist('6', 'Rain on tent', 'cover_rain.jpg', 'kofi'),
  playlist('7', 'Crowd', 'cover_crowd.jpg', 'freya'),
  playlist('8', 'Wind in Trees', 'cover_wind.jpg', 'rosa'),
]

/** Returns the `data-shared` tag of a picture. The picture flies to the one with the same tag on the next page. */
export const tagOf = ({ id, name }: { id: string; name: string }) => id + name
