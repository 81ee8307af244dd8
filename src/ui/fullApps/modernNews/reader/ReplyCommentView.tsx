import type { Signal } from '@preact/signals'
import { text } from '../language/texts'
import { type Comment, commentList } from './comments'
import type { PanelMode } from './NewsSubDetails'
import { InputRow, PanelHeader, Remark, repliesText } from './Remark'

interface ReplyCommentViewProps {
  show: (mode: PanelMode) => void
  /** The comment's index in `commentList`. */
  index: number
  typed: Signal<string>
}

/** A comment, and its replies with the latest on top. */
export function ReplyCommentView({ show, index, typed }: ReplyCommentViewProps) {
  const comment = commentList[index] as Comment
  return (
    <>
      <PanelHeader
        title={`${text('all_lbl')}\t${repliesText(comment.replyList.length)}`}
        onClose={() => show('comments')}
      />
      <div class="py-12">
        <Remark remark={comment} replies={comment.replyList.length} />
      </div>
      <InputRow typed={typed} hint={text('public_reply')} />
      <ul class="mt-10 divide-y divide-on-background/50">
        {comment.replyList.toReversed().map((reply) => (
          <li key={reply.userName} class="py-12">
            <Remark remark={reply} />
          </li>
        ))}
      </ul>
    </>
  )
}
