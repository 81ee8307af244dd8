import { screenSize } from '@/toolkit/device/screen'
import { useNavigation } from '@/toolkit/pages/navigation'
import ForwardIcon from '~icons/ic/baseline-arrow-forward-ios'
import { animatedScreens, games, type MenuEntry, snippets } from '../catalogue'
import { CardShadow } from './CardShadow'
import { CataloguePage } from './CataloguePage'

export function AnimatedScreenListContainer() {
  return (
    <CataloguePage title="Animations" section="Animations" requests="animations">
      {animatedScreens.map(({ title, route }) => (
        <MenuTileContainer key={route} title={title} route={route} passesScreenSize />
      ))}
    </CataloguePage>
  )
}

export function SnippetsListContainer() {
  return (
    <CataloguePage title="Snippets" section="Snippets" requests="snippets">
      {snippets.map(({ title, route }) => (
        <MenuTileContainer key={route} title={title} route={route} />
      ))}
    </CataloguePage>
  )
}

export function GamesListContainer() {
  return (
    <CataloguePage title="Games" section="Games" requests="games">
      {games.map(({ title, route }) => (
        <MenuTileContainer key={route} title={title} route={route} />
      ))}
    </CataloguePage>
  )
}

interface MenuTileProps extends MenuEntry {
  /** Whether to pass the screen's size to the page as an argument. */
  passesScreenSize?: boolean
}

function MenuTileContainer({ title, route, passesScreenSize }: MenuTileProps) {
  const navigation = useNavigation()
  return (
    <div class="relative my-10 h-70">
      <CardShadow class="h-[52.5%] shadow-[0_27.5px_30px_2.5px_#000000bf]" />
      <button
        type="button"
        class="ink flex size-full items-center justify-between rounded-15 bg-background px-20 text-primary"
        onPointerDown={() => navigation.prefetch(route)}
        onClick={() => navigation.push(route, passesScreenSize ? { args: screenSize.peek() } : {})}
      >
        <span class="truncate text-21 font-semibold">{title}</span>
        <span class="flex size-35 shrink-0 items-center justify-center rounded-8 bg-primary/7.5 text-18">
          <ForwardIcon class="rtl:-scale-x-100" />
        </span>
      </button>
    </div>
  )
}
