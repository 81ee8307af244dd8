import SendIcon from '~icons/ic/baseline-send'
import type { Salon } from './DataConfig'
import { Picture } from './pictures'

interface SalonCardProps {
  salon: Salon & { feature: string }
  onTap: () => void
  onLearnMore: () => void
  /** Value of `data-preload`, which preloads the first pictures on the page that the card opens. */
  preload?: string
  class?: string
  pictureClass: string
}

/** A salon's card. A tap on it opens a page, "Learn More" may open another one, and the arrow does nothing. */
export function SalonCard({ salon, onTap, onLearnMore, ...props }: SalonCardProps) {
  return (
    <article
      data-preload={props.preload}
      class={`sinks relative isolate flex min-w-0 flex-col rounded-10 text-center outer-decoration-service ${props.class ?? ''}`}
    >
      <button type="button" aria-label={salon.title.replace(/ +/g, ' ')} class="cover z-1" onClick={onTap} />
      <Picture name={salon.picture} class={`w-full rounded-t-10 ${props.pictureClass}`} />
      <p class="truncate px-5 pt-10 body-medium font-bold tracking-[0.5px] text-secondary">{salon.feature}</p>
      <h3 class="overflow-hidden px-5 pt-5 text-[clamp(12px,3.4vw,14px)] leading-[22px] font-bold text-ellipsis whitespace-pre text-primary">
        {salon.title}
      </h3>
      <p class="line-clamp-2 px-5 pt-5 body-small tracking-[0.5px] text-on-secondary">{salon.address}</p>
      <div class="pointer-events-none relative z-1 flex items-center justify-between p-10">
        <button
          type="button"
          class="sinks pointer-events-auto rounded-10 bg-background px-13 py-10 text-10 font-bold text-primary outer-decoration"
          onClick={onLearnMore}
        >
          Learn More
        </button>
        <button
          type="button"
          aria-label="Send"
          class="sinks pointer-events-auto bg-background p-8 text-16 text-primary outer-circular-decoration"
        >
          <SendIcon class="rtl:-scale-x-100" />
        </button>
      </div>
    </article>
  )
}
