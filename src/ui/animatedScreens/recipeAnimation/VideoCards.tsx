import { useComputed } from '@preact/signals'
import type { CardStack } from './cardStack'
import { type Recipe, recipes } from './recipes'

export function VideoCards({ stack }: { stack: CardStack }) {
  return recipes.map((recipe, index) => (
    <VideoCard key={recipe.name} stack={stack} recipe={recipe} index={index} />
  ))
}

function VideoCard({ stack, recipe, index }: { stack: CardStack; recipe: Recipe; index: number }) {
  const style = useComputed(() => {
    const position = stack.videoCardPositions[index]?.value
    return position
      ? `opacity: ${position.opacity}; transform: translate(calc(var(--forward) * ${position.left}vw), ${position.top}dvh) scale(${position.scale})`
      : ''
  })
  // Only the top card can be focused, because only the top card responds to taps.
  const tabIndex = useComputed(() => (stack.currentTopVideoCardIndex.value === index ? 0 : -1))
  return (
    <button
      type="button"
      tabIndex={tabIndex}
      aria-label={recipe.name}
      class="absolute start-0 top-0 flex h-[40dvh] w-[80vw] items-center justify-center overflow-hidden rounded-20 will-change-transform"
      style={style}
      onClick={({ currentTarget }) => {
        stack.throwVideoCard(index)
        const next = currentTarget.previousElementSibling as HTMLElement
        next.focus({ preventScroll: true })
      }}
    >
      <img src={recipe.imagePath} alt="" class="absolute size-full object-cover" />
      <img src="assets/images/animatedScreens/recipeAnimation/playbutton.svg" alt="" class="relative" />
    </button>
  )
}
