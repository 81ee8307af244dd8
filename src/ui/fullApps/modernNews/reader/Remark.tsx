import type { Signal } from '@preact/signals'
import type { ComponentChildren } from 'preact'
import { Field } from '@/toolkit/controls/Field'
import AccountIcon from '~icons/ic/baseline-account-circle'
import MoreIcon from '~icons/ic/baseline-more-vert'
import SendIcon from '~icons/ic/baseline-send'
import { text } from '../language/texts'
import { imagePath } from '../news/News'
import { Icon, IconTap } from '../shared/Icon'
import type { Reply } from './comments'

export const repliesText = (count: number) => `${count}\t${text(count === 1 ? 'reply_one_lbl' : 'reply_lbl')}`

export function PanelHeader({ title, onClose }: { title: string; onClose: () => void }) {
  return (
    <header class="mt-15 flex items-center justify-between">
      <h2 class="text-12/16 font-semibold opacity-60">{title}</h2>
      <IconTap
        icon="close_icon.svg"
        label="close icon"
        class="text-soft"
        iconClass="size-23"
        onTap={onClose}
      />
    </header>
  )
}

/** A text field with a send button that does nothing: the text stays in the field. */
export function InputRow({ typed, hint }: { typed: Signal<string>; hint: string }) {
  return (
    <div class="mt-10 flex items-center gap-10">
      <AccountIcon class="text-35 text-primary" />
      <div class="grow">
        <Field
          value={typed}
          hint={hint}
          lines={1}
          class="border-b-[1.5px] border-on-background/50 py-8"
          inputClass="title-small max-h-100 opacity-70 placeholder:text-current"
          trailing={
            <button
              type="button"
              aria-label="Send"
              class={`dims text-20 ${typed.value.trim() ? 'opacity-80' : 'opacity-0'}`}
            >
              <SendIcon class="rtl:-scale-x-100" />
            </button>
          }
        />
      </div>
    </div>
  )
}

interface RemarkProps {
  remark: Reply
  /** The number of replies. Left out for a reply, which can't have any. */
  replies?: number
  children?: ComponentChildren
}

/** A comment or a reply, with its writer, date and text, and the numbers of likes and dislikes. */
export function Remark({ remark, replies, children }: RemarkProps) {
  return (
    <div class="pointer-events-none flex gap-12">
      <img src={`${imagePath}${remark.profile}`} alt="" class="size-40 shrink-0 rounded-full" />
      <div class="min-w-0 grow">
        <p class="flex items-center gap-6 opacity-70">
          <span class="text-13/18">{remark.userName}</span>
          <span class="size-4 rounded-full bg-current" />
          <span class="text-10/14">{remark.date}</span>
        </p>
        <p class="text-14/20">{remark.text}</p>
        <div class="title-small mt-6 flex items-center gap-6">
          <IconTap icon="likecomment_icon.svg" label="likecomment" class={buttonClass} iconClass="size-13" />
          <span class="me-12">{remark.likeCount}</span>
          <IconTap
            icon="dislikecomment_icon.svg"
            label="dislikecomment"
            class={buttonClass}
            iconClass="size-13"
          />
          <span class="me-12">{remark.dislikeCount}</span>
          {replies !== undefined && (
            <>
              <Icon name="replycomment_icon.svg" class="size-13 text-soft" />
              {replies || ''}
            </>
          )}
          <button type="button" aria-label="More" class={`dims ms-auto text-17 ${buttonClass}`}>
            <MoreIcon />
          </button>
        </div>
        {children}
      </div>
    </div>
  )
}

const buttonClass = 'pointer-events-auto relative text-soft'
