import { useComputed } from '@preact/signals'
import { useEffect } from 'preact/hooks'
import { type AnimationControls, useAnimation } from '@/toolkit/motion/animation'
import { easeInOut, part } from '@/toolkit/motion/curves'
import { useWait } from '@/toolkit/motion/wait'
import { BackGuard } from '@/toolkit/pages/BackGuard'
import { useNavigation } from '@/toolkit/pages/navigation'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import DownIcon from '~icons/ic/baseline-keyboard-arrow-down'
import { type Character, latestMovies, relatedMovies, sharedTags } from './characters'

const BOTTOM_MENU_MS = 900

/**
 * Returns the style at progress `p`: the menu overshoots its final height and settles, while the back button fades in.
 */
const bottomMenu = (p: number) => {
  const up = part(p, 0, 0.6, easeInOut)
  const down = part(p, 0.6, 1, easeInOut)
  return `--menu:${(45 * up - 2.5 * down).toFixed(3)}dvh;--back:${up}`
}

interface CharacterDetailsScreenProps {
  index: number
  character: Character
}

export function CharacterDetailsScreen({ index, character }: CharacterDetailsScreenProps) {
  useStatusBar('light', character.backgroundColor)
  const navigation = useNavigation()
  const wait = useWait()
  const menu = useAnimation(BOTTOM_MENU_MS)
  const titles = useAnimation(500)
  const style = useComputed(() => bottomMenu(menu.progress.value))
  const isMenuOpen = useComputed(() => menu.progress.value === 1)

  useEffect(() => {
    const startAnimation = async () => {
      await wait(250)
      await menu.forward()
      titles.forward()
    }
    startAnimation()
  }, [])

  /** Closes the menu first, then the page. Does nothing while the menu is moving. */
  const onBackCallback = async () => {
    if (menu.running) return
    await menu.reverse()
    navigation.pop()
  }
  const onBack = () => {
    onBackCallback()
    return false
  }

  return (
    <BackGuard onBack={onBack}>
      <main class="relative size-full overflow-clip border-x-0 text-white" style={style}>
        <CharacterIntroduction index={index} character={character} />
        <section class="absolute inset-x-0 top-full h-[45dvh] -translate-y-(--menu) rounded-t-20 bg-white text-black/87">
          {isMenuOpen.value && <BottomMenu character={character} titles={titles} />}
        </section>
        <button
          type="button"
          aria-label="Back"
          class="ink absolute start-[max(2.5vw,var(--start-inset))] top-[calc(var(--top-inset)+1.25dvh)] size-48 rounded-full text-30 opacity-(--back)"
          onClick={onBackCallback}
        >
          <DownIcon class="mx-auto" />
        </button>
      </main>
    </BackGuard>
  )
}

function CharacterIntroduction({ index, character }: CharacterDetailsScreenProps) {
  const tags = sharedTags(character, index)
  return (
    <>
      <div
        class="absolute inset-0"
        style={`background:${character.backgroundColor}`}
        data-shared={tags.background}
      />
      <div
        class="absolute inset-x-0 top-[calc(var(--top-inset)+5dvh)] mx-auto flex h-[min(220px,24dvh)] w-300 sideways:ms-[7.5vw]"
        data-shared={tags.emblem}
      >
        <img src={character.backgroundImage} alt="" class="aspect-15/11 w-full object-contain" />
      </div>
      <img
        src={character.foregroundImage}
        alt=""
        class="absolute inset-x-0 top-0 mx-auto size-[min(340px,37dvh)] sideways:top-[8dvh] sideways:ms-[calc(7.5vw+150px-18.5dvh)]"
        data-shared={tags.figure}
      />
      <h1
        class="absolute start-[7.5vw] top-[36.5dvh] text-30/36 sideways:start-[50vw] sideways:top-[8dvh]"
        data-shared={tags.name}
      >
        {character.name}
      </h1>
      <p
        dir="auto"
        class="absolute inset-x-[7.5vw] top-[42.5dvh] line-clamp-3 text-20/26 rtl:text-right sideways:start-[50vw] sideways:top-[20dvh]"
        data-shared={tags.description}
      >
        {character.description}
      </p>
    </>
  )
}

/** The content of the menu, which is rendered only while the menu is fully open. */
function BottomMenu({ character, titles }: { character: Character; titles: AnimationControls }) {
  const style = useComputed(() => `opacity:${easeInOut(titles.progress.value)}`)
  const rows = [
    { title: 'Latest Movies', images: latestMovies, delay: 500 },
    { title: 'Related Movies', images: relatedMovies, delay: 1000 },
  ]
  return (
    <div class="flex h-[42.5dvh] flex-col gap-[2.125dvh] pt-[3.1875dvh]">
      {rows.map(({ title, images, delay }) => (
        <div key={title} class="flex min-h-0 flex-col gap-[2.125dvh]">
          <h2 class="ps-[7.5vw] text-22/26 font-bold" style={style}>
            {title}
          </h2>
          <div class="scroll-x flex h-[9.5625dvh] min-h-0 shrink ps-[7.5vw]">
            {images.map((image, index) => (
              <LatestMovieContainer
                key={image}
                character={character}
                image={image}
                delay={delay}
                index={index}
              />
            ))}
          </div>
        </div>
      ))}
    </div>
  )
}

interface LatestMovieContainerProps {
  character: Character
  image: string
  delay: number
  index: number
}

function LatestMovieContainer({ character, image, delay, index }: LatestMovieContainerProps) {
  const entrance = useAnimation(400)
  const wait = useWait()
  useEffect(() => {
    wait(delay + 200 * index).then(() => entrance.forward())
  }, [])
  const style = useComputed(() => {
    const shown = easeInOut(entrance.progress.value)
    const below = (25 + 10 * index) * (1 - shown)
    return `background:${character.backgroundColor};opacity:${shown};transform:translateY(${below}%)`
  })
  return (
    <div class="me-15 aspect-15/8 h-full shrink-0 overflow-hidden rounded-10" style={style}>
      <img src={image} alt="" class="size-full object-cover" />
    </div>
  )
}
