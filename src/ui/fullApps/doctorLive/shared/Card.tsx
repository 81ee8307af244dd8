import type { ComponentChildren } from 'preact'

interface CardProps {
  /** Accessible name of a card with `onTap`. */
  label?: string
  onTap?: () => void
  /** Classes of the card: its height, and anything else that differs from other cards. */
  class?: string
  /** The content. Buttons in it need `relative z-2`, so that the card's own button doesn't cover them. */
  children: ComponentChildren
}

/** A bordered box for a row of content: a person's picture, some text, and often an icon. */
export function Card({ label, onTap, class: className = 'h-[max(11dvh,88px)]', children }: CardProps) {
  return (
    <div
      class={`relative mt-20 flex items-center overflow-hidden rounded-15 border border-black/12 bg-white ${className}`}
    >
      {onTap && (
        <button
          type="button"
          aria-label={label}
          class="ink absolute inset-0 z-1 rounded-15"
          onClick={onTap}
        />
      )}
      {children}
    </div>
  )
}

/** A picture at the start of the card, as tall as the card. Children, such as a `Badge`, are placed on top of it. */
export function CardPicture({ image, children }: { image: string; children?: ComponentChildren }) {
  return (
    <div class="relative h-full w-[23vw] max-w-120 shrink-0">
      <img src={image} alt="" class="size-full object-cover" />
      {children}
    </div>
  )
}

/** An icon for the kind of consultation, in a lower corner of the picture. */
export function Badge({ class: className = '', children }: { class?: string; children: ComponentChildren }) {
  return (
    <span
      class={`absolute end-0 bottom-0 flex h-34 w-38 items-center justify-center rounded-ss-[10px] bg-primary text-white ${className}`}
    >
      {children}
    </span>
  )
}

/** The texts of a card, stacked. */
export function CardTexts({ children }: { children: ComponentChildren }) {
  return <div class="flex min-w-0 grow flex-col gap-5 px-[4vw]">{children}</div>
}
