import type { ComponentChildren } from 'preact'
import { Screen } from '@/toolkit/controls/Screen'
import { SlideAnimation } from '@/toolkit/motion/SlideAnimation'
import ArrowIcon from '~icons/ic/round-arrow-forward'
import { exploreList, tableList } from '../products/products'
import type { Entrance } from '../shared/entrance'
import { CloseBar } from '../shared/PageBar'
import { pictureFiles } from '../shared/pictures'

/** The home page's first pictures, for the form's `data-preload`: they start to load when the form is touched. */
const homePictures = pictureFiles(...exploreList, ...tableList)

interface FormScreenProps {
  title: string
  entrance: Entrance
  children: ComponentChildren
}

/** A page with a close button, a title and the rows of a form. */
export function FormScreen({ title, entrance, children }: FormScreenProps) {
  return (
    <Screen appBar={<CloseBar entrance={entrance} />}>
      <form
        class="scroll-y flex size-full flex-col px-column-20 pt-10 sideways:pt-0 pb-[calc(24px+var(--bottom-inset))]"
        data-preload={homePictures}
        onSubmit={(event) => event.preventDefault()}
      >
        <SlideAnimation {...entrance.slide(2, 'fromRight')} class="pb-30 sideways:pb-10">
          <h1 class="text-34/42 sideways:text-26/30 font-bold text-heading">{title}</h1>
        </SlideAnimation>
        {children}
      </form>
    </Screen>
  )
}

export function ArrowButton({ onTap }: { onTap?: () => void }) {
  return (
    <button
      type="button"
      aria-label="Continue"
      class="ink ms-auto flex size-60 items-center justify-center rounded-full bg-primary text-28 text-white"
      onClick={onTap}
    >
      <ArrowIcon class="rtl:-scale-x-100" />
    </button>
  )
}

interface LinkRowProps {
  text: string
  link: string
  onTap: () => void
}

/** A question, such as "Already have an account?", and a link to the login or sign-up form. */
export function LinkRow({ text, link, onTap }: LinkRowProps) {
  return (
    <p class="flex items-center justify-center gap-2 text-15 text-quiet">
      {text}
      <button
        type="button"
        class="ink h-44 rounded-8 px-6 font-medium text-heading underline"
        onClick={onTap}
      >
        {link}
      </button>
    </p>
  )
}
