import { useComputed } from '@preact/signals'
import { type AnimationControls, useAnimation } from '@/toolkit/motion/animation'
import { elasticOut } from '@/toolkit/motion/curves'
import { useNavigation } from '@/toolkit/pages/navigation'
import CheckIcon from '~icons/ic/baseline-check'
import { MainButton } from './MainButton'
import type { useBlurredSheets } from './useBlurredSheets'

interface DoneSheetProps {
  title: string
  text?: string
  /** Label of the button. The sheet's promise resolves to `true` only if the button was tapped. */
  button: string
}

/**
 * Returns a function that opens a sheet with a success message: a disc springs up, then a check mark is drawn on it. If
 * the sheet is opened again, it appears without this animation.
 */
export function useDoneSheet(
  sheets: ReturnType<typeof useBlurredSheets>,
  props: DoneSheetProps,
  checkMs = 2000,
) {
  const scaleController = useAnimation(800)
  const checkController = useAnimation(checkMs)
  return () => {
    scaleController.forward().then(() => checkController.forward())
    return sheets.show<boolean>(props.title, () => (
      <DoneSheet {...props} disc={scaleController} check={checkController} />
    ))
  }
}

function DoneSheet({
  title,
  text,
  button,
  disc,
  check,
}: DoneSheetProps & { disc: AnimationControls; check: AnimationControls }) {
  const navigation = useNavigation()
  const spring = useComputed(() => `transform:scale(${elasticOut(disc.progress.value)})`)
  const drawn = useComputed(() => `clip-path:inset(0 ${100 - 100 * check.progress.value}% 0 0)`)
  return (
    <div class="scroll-y px-column-20 pt-40 pb-[calc(40px+var(--bottom-inset))] sideways:pt-20 sideways:pb-20 text-center">
      <h2 class="text-center text-24/32 font-bold whitespace-pre-wrap">{title}</h2>
      <div class="relative mx-auto mt-40 mb-50 flex sideways:mt-15 sideways:mb-35 size-90 items-center justify-center text-60 text-white">
        <span class="absolute inset-0 rounded-full bg-black" style={spring} />
        <CheckIcon class="relative" style={drawn} />
      </div>
      {text && <p class="-mt-20 pb-30 text-center text-16">{text}</p>}
      <MainButton onTap={() => navigation.pop(true)}>{button}</MainButton>
    </div>
  )
}

/** Shown after a password change. The callers then open the sign-in page and leave no other page to go back to. */
export const passwordUpdated: DoneSheetProps = {
  title: 'PASSWORD UPDATED',
  text: 'Your Password has been updated!',
  button: 'Go To Login',
}
