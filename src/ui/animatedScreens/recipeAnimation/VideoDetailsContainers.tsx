import { useComputed } from '@preact/signals'
import type { CardStack } from './cardStack'
import { type Recipe, recipes } from './recipes'

export function VideoDetailsContainers({ stack }: { stack: CardStack }) {
  return recipes.map((recipe, index) => (
    <PlacedDetails key={recipe.name} stack={stack} recipe={recipe} index={index} />
  ))
}

function PlacedDetails({ stack, recipe, index }: { stack: CardStack; recipe: Recipe; index: number }) {
  const style = useComputed(() => {
    const position = stack.detailsPositions[index]?.value
    return position
      ? `transform: translateX(calc(var(--forward) * ${position.left}vw)) rotate(calc(var(--forward) * ${position.angle}deg))`
      : ''
  })
  const isHidden = useComputed(() => stack.currentTopVideoCardIndex.value !== index)
  return (
    <div class="absolute start-0 top-[57.5dvh] will-change-transform" style={style} aria-hidden={isHidden}>
      <VideoDetailsContainer recipe={recipe} />
    </div>
  )
}

const VideoDetailsContainer = ({ recipe }: { recipe: Recipe }) => (
  <article class="relative min-h-[25dvh] w-[70vw] rounded-20 bg-white px-15 pt-40 pb-15 sideways:pt-12 sideways:pb-5 text-12/14 text-(--text) shadow-[0_5px_5px_#0000001f]">
    <span class="accent absolute end-25 -top-15 flex size-50 items-center justify-center rounded-full shadow-[0_2px_10px_#9322434d]">
      <img src="assets/images/animatedScreens/recipeAnimation/favorite.svg" alt="" />
    </span>
    <h2 class="flex items-center gap-10 text-16/19 text-(--name)">
      <span class="size-40 shrink-0 rounded-full bg-primary-container/40" />
      <span class="line-clamp-2">{recipe.name}</span>
    </h2>
    <p dir="auto" class="my-[2.5dvh] line-clamp-4 rtl:text-right">
      {recipe.description}
    </p>
    <p class="flex items-center justify-center">
      <img src="assets/images/animatedScreens/recipeAnimation/view.svg" alt="Views" class="me-[1.75vw]" />
      {recipe.views}
      <span class="mx-[3.5vw] h-15 w-1 bg-(--text)" />
      <img src="assets/images/animatedScreens/recipeAnimation/fav.svg" alt="Favourites" class="me-[1.75vw]" />
      {recipe.favorites}
    </p>
  </article>
)
