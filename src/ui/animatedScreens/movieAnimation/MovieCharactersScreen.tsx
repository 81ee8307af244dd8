import './movie.css'
import { useComputed } from '@preact/signals'
import { useEffect, useRef } from 'preact/hooks'
import { BackButton } from '@/toolkit/controls/BackButton'
import { IconButton } from '@/toolkit/controls/IconButton'
import { Pager, type PagerModel, usePager } from '@/toolkit/controls/Pager'
import { useNavigation } from '@/toolkit/pages/navigation'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { TintedIcon } from '@/toolkit/pictures/TintedIcon'
import DownIcon from '~icons/ic/baseline-keyboard-arrow-down'
import SearchIcon from '~icons/ic/baseline-search'
import { CharacterDetailsScreen } from './CharacterDetailsScreen'
import { type Character, characters, sharedTags } from './characters'

/**
 * Film characters on large cards. The cards beside the current one are smaller and partly off the screen. During a
 * swipe, the figures shift on their cards.
 */
export function MovieCharactersScreen() {
  useStatusBar('dark')
  const navigation = useNavigation()
  const pager = usePager(characters.length, { first: 1 })
  const navigateToDetailsScreen = (index: number) =>
    navigation.push(
      () => <CharacterDetailsScreen index={index} character={characters[index] as Character} />,
      {
        animation: 'none',
        duration: 500,
      },
    )
  return (
    <main class="relative size-full border-x-0">
      <Pager
        pager={pager}
        fraction={0.825}
        class="absolute inset-x-0 bottom-[2.5dvh] h-[60dvh]"
        label="Characters"
      >
        {(index) => (
          <CharacterCard
            character={characters[index] as Character}
            index={index}
            pager={pager}
            onTap={() => navigateToDetailsScreen(index)}
          />
        )}
      </Pager>
      <div class="safe-sides absolute inset-x-[5vw] top-[calc(var(--top-inset)+1.25dvh)] flex justify-between">
        <BackButton />
        <IconButton label="Search">
          <SearchIcon />
        </IconButton>
      </div>
    </main>
  )
}

/** Returns a card's scale and the shift of its figure. `offset` is the card's distance from the centre, in pages. */
const cardStyle = (offset: number) => `scale:${1 - 0.1 * Math.abs(offset)};--shift:${75 * offset}px`

interface CharacterCardProps {
  character: Character
  index: number
  pager: PagerModel
  onTap: () => void
}

function CharacterCard({ character, index, pager, onTap }: CharacterCardProps) {
  const style = useComputed(() => cardStyle(index - pager.position.value))
  const tags = sharedTags(character, index)
  // Preload the details page's coloured emblem. Otherwise, the transition to that page would show this card's white
  // emblem instead. The ref keeps the image in memory.
  const emblem = useRef<HTMLImageElement>(null)
  useEffect(() => {
    emblem.current = new Image()
    emblem.current.src = character.backgroundImage
  }, [])
  return (
    // Inside this `@container-size` element, 1cqw is 1% of the card's width.
    <div class="@container-size mx-5 h-full contain-[style]" style={style}>
      <button
        type="button"
        aria-label={character.name}
        class="relative block size-full text-start text-white"
        onClick={onTap}
      >
        <span
          class="absolute inset-0 rounded-30"
          style={`background:${character.backgroundColor}`}
          data-shared={tags.background}
        />
        <span
          class="absolute -top-75 left-[calc(50%-min(25cqw,19cqh))] flex w-[min(50cqw,38cqh)] text-background sideways:left-[calc(50%-19cqh-var(--forward)*28cqw)] sideways:-top-50"
          data-shared={tags.emblem}
        >
          <TintedIcon src={character.backgroundImage} class="aspect-15/11 w-full" />
        </span>
        <img
          src={character.foregroundImage}
          alt=""
          class="absolute -top-[25cqh] left-[calc(50%-min(50%,32cqh)+var(--forward)*var(--shift))] w-[min(100%,64cqh)] max-w-none sideways:left-[calc(50%-32cqh+var(--forward)*(var(--shift)-28cqw))]"
          data-shared={tags.figure}
        />
        <span
          class="absolute start-[7.5cqw] top-[40cqh] text-30/36 sideways:start-[45cqw] sideways:top-[14cqh]"
          data-shared={tags.name}
        >
          {character.name}
        </span>
        <span
          dir="auto"
          class="absolute inset-x-[7.5cqw] top-[50cqh] line-clamp-3 text-20/26 rtl:text-right sideways:start-[45cqw] sideways:top-[36cqh]"
          data-shared={tags.description}
        >
          {character.description}
        </span>
        <DownIcon class="absolute inset-x-0 bottom-[5cqh] mx-auto text-30" />
      </button>
    </div>
  )
}
