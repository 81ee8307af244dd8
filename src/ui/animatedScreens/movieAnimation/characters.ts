export interface Character {
  name: string
  description: string
  backgroundColor: string
  backgroundImage: string
  foregroundImage: string
}

const folder = 'assets/images/animatedScreens/movieAnimation'

const character = (name: string, backgroundColor: string): Character => ({
  name,
  description:
    'In publishing and graphic design, Lorem ipsum is a placeholder text commonly used to demonstrate the visual form of a document or a typeface without relying on meaningful content. Lorem ipsum may be used as a placeholder before the final copy is available',
  backgroundColor,
  backgroundImage: `${folder}/${name.toLowerCase()}.svg`,
  foregroundImage: `${folder}/${name.toLowerCase()}.png`,
})

export const characters: readonly Character[] = [
  character('Ember', '#f13b17'),
  character('Argent', '#a82b2a'),
  character('Tempest', '#1f7dd0'),
  character('Astra', '#244267'),
]

const films = (row: string) => [1, 2, 3].map((number) => `${folder}/${row}Movie-${number}.jpg`)

export const latestMovies = films('latest')
export const relatedMovies = films('related')

/**
 * Returns the `data-shared` tags of the elements that fly from a card to its details page and back. `index` is the
 * character's index in `characters`.
 */
export const sharedTags = (character: Character, index: number) => ({
  background: `${index}backgroundColor`,
  emblem: character.backgroundImage,
  figure: character.foregroundImage,
  name: `${index}name`,
  description: `${index}description`,
})
