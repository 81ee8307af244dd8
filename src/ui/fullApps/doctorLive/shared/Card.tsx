import type { ComponentChildren } from 'preact'

interface CardProps {
  /** Read aloud, of a card that can be tapped. */
  label?: string
  onTap?: () => void
  /** Its height, and what else differs. */
  class?: string
  /** What answers taps of its own stands above the card's: `relative z-2`. */
  children: ComponentChildren
}

/** A row in a box: a person's picture, some words, and often an icon. */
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

/** Fills the card's leading end; what lies over it stands in its lower corner. */
export function CardPicture({ image, children }: { image: string; children?: ComponentChildren }) {
  return (
    <div class="relative h-full w-[23vw] max-w-120 shrink-0">
      <img src={image} alt="" class="size-full object-cover" />
      {children}
    </div>
  )
}

/** What kind of meeting it is, in the picture's corner. */
export function Badge({ class: className = '', children }: { class?: string; children: ComponentChildren }) {
  return (
    <span
      class={`absolute end-0 bottom-0 flex h-34 w-38 items-center justify-center rounded-ss-[10px] bg-primary text-white ${className}`}
    >
      {children}
    </span>
  )
}

/** The words of a card, one under the other. */
export function CardTexts({ children }: { children: ComponentChildren }) {
  return <div class="flex min-w-0 grow flex-col gap-5 px-[4vw]">{children}</div>
}
