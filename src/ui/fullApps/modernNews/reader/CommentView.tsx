import type { Signal } from '@preact/signals'
import { text } from '../language/texts'
import { type Comment, commentList } from './comments'
import type { PanelMode } from './NewsSubDetails'
import { InputRow, PanelHeader, Remark, repliesText } from './Remark'

interface CommentViewProps {
  show: (mode: PanelMode) => void
  /** The text in the comment field. Stored outside this view, so that it is kept while the panel shows another view. */
  typed: Signal<string>
}

export function CommentView({ show, typed }: CommentViewProps) {
  return (
    <>
      <PanelHeader
        title={commentList.length ? `${text('all_lbl')}\t${commentList.length}\t${text('coms_lbl')}` : ''}
        onClose={() => show('article')}
      />
      <InputRow typed={typed} hint={text('share_thoght_lbl')} />
      <ul class="mt-10 divide-y divide-on-background/50">
        {commentList.map((comment, index) => (
          <CommentItem key={comment.userName} comment={comment} onOpen={() => show({ repliesTo: index })} />
        ))}
      </ul>
    </>
  )
}

const CommentItem = ({ comment, onOpen }: { comment: Comment; onOpen: () => void }) => (
  <li class="relative isolate py-12">
    <button
      type="button"
      aria-label={`Replies to ${comment.userName}`}
      class="ink absolute inset-0 -mx-10 rounded-6"
      onClick={onOpen}
    />
    <Remark remark={comment} replies={comment.replyList.length}>
      {comment.replyList.length > 0 && (
        <p class="mt-6 text-12/16 font-semibold text-primary">{repliesText(comment.replyList.length)}</p>
      )}
    </Remark>
  </li>
)
