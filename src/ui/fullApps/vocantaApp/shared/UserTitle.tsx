import CheckIcon from '~icons/ic/baseline-check'

/** The user's job title, followed by a badge that marks it as verified. */
export function UserTitle() {
  return (
    <p class="flex items-center justify-center gap-5 text-14 text-secondary/60">
      UX Designer
      <span class="flex size-12 items-center justify-center rounded-full bg-(--verified) text-8 text-white">
        <CheckIcon />
      </span>
    </p>
  )
}
