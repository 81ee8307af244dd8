import { useSignal } from '@preact/signals'
import { Field } from '@/toolkit/controls/Field'
import { IconButton } from '@/toolkit/controls/IconButton'
import { Screen } from '@/toolkit/controls/Screen'
import CheckIcon from '~icons/ic/baseline-check'
import EditIcon from '~icons/ic/baseline-edit'
import type { Article } from '../shared/articles'
import { NewsAppBar } from '../shared/NewsAppBar'

const TITLE = 'text-20/26 font-bold'
const TEXT = 'text-16/21 tracking-[0.5px] text-on-background'

/**
 * A form filled with the article's texts. Edits are never saved. Only the user's own articles can be edited. Their
 * pictures are among the app's assets, so this page doesn't load a remote picture.
 */
export function EditNews({ article }: { article: Article }) {
  return (
    <Screen
      appBar={
        <NewsAppBar
          title="Edit News"
          actions={
            <IconButton label="Save">
              <CheckIcon />
            </IconButton>
          }
        />
      }
    >
      <div class="scroll-y size-full">
        <div class="mx-auto max-w-700 px-15 pt-10 pb-[calc(15px+var(--bottom-inset))]">
          <Text initial={article.title} hint="Title" class={TITLE} />
          <hr class="my-8 border-black/12" />
          <Text initial={article.shortdesc} hint="Short Description" class={TEXT} />
          <div class="relative my-15">
            <img
              src={`assets/images/fullApps/newsapp/${article.imgurl}.jpg`}
              alt=""
              class="h-250 w-full rounded-15 object-cover"
            />
            <span class="absolute end-12 bottom-0 flex size-40 items-center justify-center rounded-full bg-secondary text-24 text-white">
              <EditIcon />
            </span>
          </div>
          <Text initial={article.desc} hint="Description" class={TEXT} />
        </div>
      </div>
    </Screen>
  )
}

function Text({ initial, hint, class: className }: { initial: string; hint: string; class: string }) {
  const text = useSignal(initial)
  return (
    <Field
      value={text}
      hint={hint}
      lines={1}
      class="border-b border-black/40 py-8 focus-within:border-secondary"
      inputClass={`${className} placeholder:text-14 placeholder:font-medium placeholder:text-on-background`}
    />
  )
}
