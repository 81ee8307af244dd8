import { screenSize } from '@/toolkit/device/screen'
import { useNavigation } from '@/toolkit/pages/navigation'
import ForwardIcon from '~icons/ic/baseline-arrow-forward-ios'
import { animatedScreens, games, snippets } from '../catalogue'
import { CataloguePage } from './CataloguePage'
import { GlowBelow } from './GlowBelow'

export function AnimatedScreenListContainer() {
  const navigation = useNavigation()
  return (
    <CataloguePage title="Animations" section="Animations" requests="animations">
      {animatedScreens.map(({ title, route }) => (
        <MenuTileContainer
          key={route}
          title={title}
          onTap={() => navigation.push(route, { args: screenSize.peek() })}
        />
      ))}
    </CataloguePage>
  )
}

export function SnippetsListContainer() {
  const navigation = useNavigation()
  return (
    <CataloguePage title="Snippets" section="Snippets" requests="snippets">
      {snippets.map(({ title, route }) => (
        <MenuTileContainer key={route} title={title} onTap={() => navigation.push(route)} />
      ))}
    </CataloguePage>
  )
}

export function GamesListContainer() {
  const navigation = useNavigation()
  return (
    <CataloguePage title="Games" section="Games" requests="games">
      {games.map(({ title, route }) => (
        <MenuTileContainer key={route} title={title} onTap={() => navigation.push(route)} />
      ))}
    </CataloguePage>
  )
}

function MenuTileContainer({ title, onTap }: { title: string; onTap: () => void }) {
  return (
    <div class="relative my-10 h-70 w-[85vw]">
      <GlowBelow class="h-[52.5%] shadow-[0_27.5px_30px_2.5px_#000000bf]" />
      <button
        type="button"
        class="ink flex size-full items-center justify-between rounded-15 bg-background px-20 text-primary"
        onClick={onTap}
      >
        <span class="truncate text-21 font-semibold">{title}</span>
        <span class="flex size-35 shrink-0 items-center justify-center rounded-8 bg-primary/7.5 text-18">
          <ForwardIcon class="rtl:-scale-x-100" />
        </span>
      </button>
    </div>
  )
}
