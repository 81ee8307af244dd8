export interface Credited {
  picture: string
  name: string
  author: string
}
export interface Timed {
  picture: string
  name: string
  duration: string
}
export interface SleepSoundModel {
  picture: string
  name: string
}

const credited = (name: string, author: string, image: string): Credited => ({
  name,
  author,
  picture: image,
})
const timed = (name: string, duration: string, image: string): Timed => ({
  name,
  duration,
  picture: image,
})
const sound = (name: string, image: string): SleepSoundModel => ({ name, picture: image })

export const sleepList = [
  credited('Night Train to the Coast', 'Curated by Dormelle', 'night-train'),
  credited('Piano for Falling Snow', 'Quiet Keys Channel', 'snow-cabin'),
  credited('Rain on My Window', 'Liv Aronsen', 'rain-window'),
]

export const popularStoriesList = [
  credited('Above the Valley', 'Nora Whitlow', 'balloons'),
  credited('The Last Caravan', 'Samir Ostrey', 'dunes'),
  credited('Whispers of the Pines', 'Nora Whitlow', 'forest-mist'),
  credited('A Night by the Lake', 'Tomas Erling', 'tent-lake'),
  credited('Walk into Stillness', 'Elin Marwood', 'bamboo'),
  credited('Breathing by Candlelight', 'Elin Marwood', 'candle-light'),
  credited('Rain over the Old Town', 'Samir Ostrey', 'city-rain'),
  credited('Letting Go of the Day', 'Jonah Terrel', 'stones'),
]

export const recommendedList = [
  credited('Walk into Stillness', 'Elin Marwood', 'meditation-night'),
  credited('Letting Go of the Day', 'Jonah Terrel', 'savasana'),
  credited('Breathing by Candlelight', 'Elin Marwood', 'lotus'),
]

export const sleepSoundList = [
  sound('Birds', 'birds'),
  sound('Night', 'sleep'),
  sound('River', 'waterfall'),
  sound('White Noise', 'cloud-sea'),
  sound('Vinyl Crackle', 'vinyl'),
]

export const sleepSound2List = [
  sound('Flute', 'flute'),
  sound('Music box', 'music-box'),
  sound('Winds', 'wind-grass'),
  sound('Lounge', 'lounge'),
  sound('Shower', 'shower'),
]

export const meditationList = [
  timed('River Journey', '10 min', 'river-boat'),
  timed('Singing Bowl', '13 min', 'singing-bowl'),
]

export const meditation1List = [timed('River Journey', '10 min', 'river-wide')]

export const meditation2List = [
  timed('River Journey', '10 min', 'river-bends'),
  timed('Singing Bowl', '13 min', 'bowl-set'),
  timed('Jupiter', '15 min', 'jupiter'),
  timed('Rustling leaves', '29 min', 'autumn-tree'),
  timed('Counting Sheep', '23 min', 'sheep-hill'),
  timed('Rain on tent', '10 min', 'tent-rain'),
  timed('Crowd', '15 min', 'sky-lanterns'),
  timed('Wind in Trees', '7 min', 'wind-tree'),
]

export const musicList = [
  timed('River Journey', '10 min', 'river-valley'),
  timed('Singing Bowl', '13 min', 'singing-bowl'),
  timed('Jupiter', '15 min', 'planets'),
  timed('Rustling leaves', '29 min', 'maple-branch'),
  timed('Counting Sheep', '23 min', 'sheep-fence'),
  timed('Rain on tent', '10 min', 'tent-lake'),
  timed('Crowd', '15 min', 'umbrellas'),
  timed('Wind in Trees', '7 min', 'forest-mist'),
]
