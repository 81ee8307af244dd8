import './recipeAnimation.css'
import { useComputed, useModel } from '@preact/signals'
import { useEffect } from 'preact/hooks'
import { type AnimationControls, useAnimation } from '@/toolkit/motion/animation'
import { easeInOutQuad } from '@/toolkit/motion/curves'
import { useWait } from '@/toolkit/motion/wait'
import { useNavigation } from '@/toolkit/pages/navigation'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import BackIcon from '~icons/ic/baseline-arrow-back-ios-new'
import { BottomNavigationContainer } from './BottomNavigationContainer'
import { CardStack } from './cardStack'
import { gradientCircle, whiteCircle } from './circles'
import { VideoCards } from './VideoCards'
import { VideoDetailsContainers } from './VideoDetailsContainers'

/** A stack of recipe cards. A tap on the top card throws it off the screen. */
export function RecipeAnimationScreen() {
  useStatusBar('dark')
  const stack = useModel(CardStack)
  const animationController = useAnimation(900)
  const secondCircleAnimationController = useAnimation(900)
  const wait = useWait()
  useEffect(() => {
    animationController.forward()
    wait(200).then(() => secondCircleAnimationController.forward())
    stack.startAnimation()
  }, [])
  return (
    <main class="relative size-full overflow-hidden border-x-0">
      <BackgroundCircle
        controller={secondCircleAnimationController}
        styleAt={gradientCircle}
        class="accent"
      />
      <BackgroundCircle controller={animationController} styleAt={whiteCircle} class="bg-white" />
      <RoundBackButton controller={animationController} />
      <VideoCards stack={stack} />
      <VideoDetailsContainers stack={stack} />
      <BottomNavigationContainer controller={animationController} onSelect={stack.startAnimation} />
    </main>
  )
}

interface BackgroundCircleProps {
  controller: AnimationControls
  styleAt: (progress: number) => string
  class: string
}

function BackgroundCircle({ controller, styleAt, class: className }: BackgroundCircleProps) {
  const style = useComputed(() => styleAt(controller.progress.value))
  return (
    <div
      class={`absolute start-[-100vw] top-[-100vw] size-[300vw] rounded-full will-change-transform ${className}`}
      style={style}
    />
  )
}

function RoundBackButton({ controller }: { controller: AnimationControls }) {
  const navigation = useNavigation()
  const style = useComputed(() => `opacity: ${easeInOutQuad(controller.progress.value)}`)
  return (
    <button
      type="button"
      aria-label="Back"
      class="accent ink absolute start-[7.5vw] top-[calc(12px+var(--top-inset))] flex size-40 items-center justify-center rounded-full text-20 text-white"
      style={style}
      onClick={() => navigation.pop()}
    >
      <BackIcon class="rtl:-scale-x-100" />
    </button>
  )
}
