interface LinkLineProps {
  text: string
  link: string
  onTap: () => void
}

/** A question and a link after it: "Already have an Account? Login Here". */
export function LinkLine({ text, link, onTap }: LinkLineProps) {
  return (
    <p class="my-30 text-center">
      <bdi>{text}</bdi>
      <button
        type="button"
        class="ink body-small -my-14 rounded-4 py-14 text-primary underline"
        onClick={onTap}
      >
        {link}
      </button>
    </p>
  )
}
