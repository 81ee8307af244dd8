interface LinkRowProps {
  text?: string
  link: string
  onTap: () => void
}

/** A link, optionally after a question. */
export function LinkRow({ text, link, onTap }: LinkRowProps) {
  return (
    <p class="text-center">
      {text}
      <button type="button" class="ink rounded-4 py-10 font-bold whitespace-pre text-primary" onClick={onTap}>
        {link}
      </button>
    </p>
  )
}
