import './resultDialog.css'
import type { TargetedEvent } from 'preact'
import { BackGuard } from '@/toolkit/pages/BackGuard'
import { type Navigation, useNavigation } from '@/toolkit/pages/navigation'
import { showDialog } from '@/toolkit/pages/overlays'

interface Result<Answer extends string> {
  title?: string
  text?: string
  answers: readonly Answer[]
  /** Press feedback of the buttons: they dim or show a ripple. */
  press?: 'dims' | 'ink'
}

/** Shows the game's result in a dialog that only its buttons can close. Resolves to the answer that was tapped. */
export function showResult<Answer extends string>(navigation: Navigation, result: Result<Answer>) {
  const Content = () => {
    const dialog = useNavigation()
    return (
      <BackGuard onBack={() => false}>
        <ResultBox {...result} onAnswer={(answer) => dialog.pop(answer)} />
      </BackGuard>
    )
  }
  return showDialog<Answer>(navigation, () => <Content />, {
    dismissible: false,
    label: result.title,
    class: '',
  })
}

/** Shows the result on the game's own page instead of in a dialog, so that going back still leaves the game. */
export function ResultLayer<Answer extends string>({
  class: className = '',
  ...result
}: Result<Answer> & { onAnswer: (answer: Answer) => void; class?: string }) {
  return (
    <div
      tabIndex={-1}
      class={`result-layer outline-none absolute inset-0 flex items-center justify-center ${className}`}
      role="dialog"
      aria-label={result.title ?? result.text}
      onAnimationEnd={takeFocus}
    >
      <ResultBox {...result} />
    </div>
  )
}

/** Focuses the layer once it has faded in, so that the next Tab press moves on to the answers. */
function takeFocus({ target, currentTarget }: TargetedEvent<HTMLElement>) {
  if (target === currentTarget) currentTarget.focus({ preventScroll: true })
}

const ResultBox = <Answer extends string>({
  title,
  text,
  answers,
  press = 'dims',
  onAnswer,
}: Result<Answer> & { onAnswer: (answer: Answer) => void }) => (
  <div class="min-w-280 rounded-16 bg-white px-12 pt-24 pb-10 text-(--on-result,#000) elevation-24">
    {title && <h2 class="px-12 text-20/26 font-medium">{title}</h2>}
    {text && <p class={`px-12 ${title ? 'mt-10 text-16/22' : 'text-18/24 font-semibold'}`}>{text}</p>}
    <div class="mt-16 flex justify-end gap-4">
      {answers.map((answer) => (
        <button
          key={answer}
          type="button"
          class={`${press} min-h-44 min-w-44 rounded-8 px-12 text-center text-16 font-medium`}
          onClick={() => onAnswer(answer)}
        >
          {answer}
        </button>
      ))}
    </div>
  </div>
)
