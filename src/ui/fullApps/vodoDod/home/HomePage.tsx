import { useStatusBar } from '@/toolkit/pages/statusBar'
import GlobeIcon from '~icons/ic/baseline-language'
import StoreIcon from '~icons/ic/baseline-store'
import { RoundPicture } from '../shared/RoundPicture'
import { ShowDown } from '../shared/ShowDown'
import { CategoryPlay } from './CategoryPlay'
import { ContinuePlay } from './ContinuePlay'
import { topics } from './topics'

export function HomePage() {
  useStatusBar('dark', '--background')
  return (
    <>
      <div class="absolute clock-ground z-1 bg-background/90" />
      <main class="scroll-y size-full pt-[calc(var(--top-inset)+20px)] pb-[calc(2*var(--h)+var(--bottom-inset))]">
        <ShowDown delay={300} class="mb-(--h) flex items-center gap-10 px-20 text-24 text-(--outline)">
          <h1 class="app-large-text grow text-30 text-(--outline)">VodoDod</h1>
          <GlobeIcon />
          <StoreIcon />
        </ShowDown>
        <div class="sideways:grid sideways:grid-cols-2">
          <ShowDown delay={400} class="mb-(--h) sideways:row-span-2">
            <Greeting />
          </ShowDown>
          <ShowDown delay={500}>
            <h2 class="app-large-text px-20 text-20">Most Played Quiz</h2>
          </ShowDown>
          <ShowDown delay={600}>
            <MostPlayed />
          </ShowDown>
        </div>
        <ShowDown delay={700} class="mb-[calc(2*var(--h))]">
          <h2 class="app-large-text px-20 text-20">Continue Play</h2>
        </ShowDown>
        <ShowDown delay={800} class="mb-[calc(3*var(--h))]">
          <div class="scroll-x flex px-20">
            {topics.map((topic) => (
              <ContinuePlay key={topic.title} topic={topic} />
            ))}
          </div>
        </ShowDown>
        <ShowDown delay={900}>
          <h2 class="app-large-text px-20 text-20">You might love this category</h2>
        </ShowDown>
        <ShowDown delay={1000} class="px-20 pt-20">
          {topics.map((topic) => (
            <CategoryPlay key={topic.title} topic={topic} />
          ))}
        </ShowDown>
      </main>
    </>
  )
}

const Greeting = () => (
  <div class="flex items-center gap-10 px-20">
    <RoundPicture
      name="smoke.jpg"
      class="h-[calc(15*var(--h))] w-[calc(15*var(--w))]"
      ringClass="border-2 border-(--outline)"
    />
    <div class="min-w-0 space-y-5">
      <p class="app-large-text text-16">Hello Robin</p>
      <p class="app-text text-16">Let's play different types of Quizs</p> {/* sic */}
    </div>
  </div>
)

const MostPlayed = () => (
  <div class="flex items-center justify-between px-20">
    {topics.flatMap(({ icon, faceColor }, index) => [
      index > 0 && <span key={index} class="h-[calc(5*var(--h))] w-1 bg-on-secondary" />,
      <RoundPicture
        key={icon}
        name={icon}
        class="h-[calc(14*var(--h))] w-[calc(14*var(--w))]"
        ringClass="border border-(--outline) p-8"
        color={faceColor}
      />,
    ])}
  </div>
)
