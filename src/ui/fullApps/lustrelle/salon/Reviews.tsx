import { Stars } from '@/toolkit/controls/RatingBar'
import { Portrait } from '../shared/Portrait'
import { SvgImg } from '../shared/SvgImg'
import { HAIRSTYLE_TEXT } from './HairStyles'

const reviewList = ['Robin', 'Amina', 'Lars', 'Leilani', 'Tobias', 'Odile', 'Kenji', 'Naomi'].map(
  (name, index) => ({
    picture: `reviewer_${index + 1}`,
    name,
    rate: 4,
    time: '2 days ago',
    desc: HAIRSTYLE_TEXT,
  }),
)

export function Reviews() {
  return (
    <div class="flex flex-col gap-25 px-column-15 py-10">
      {reviewList.map((review) => (
        <article key={review.picture} class="flex gap-20">
          <Portrait name={review.picture} />
          <div class="min-w-0 grow">
            <div class="flex items-baseline justify-between">
              <h3 class="title-medium font-bold text-primary">{review.name}</h3>
              <span class="body-small text-on-secondary">{review.time}</span>
            </div>
            <Stars
              rating={review.rate}
              icon={Star}
              class="py-4 text-[#f5b23e]"
              starClass="size-14"
              emptyClass="text-(--pale)/50"
            />
            <p class="line-clamp-3 text-14/21 tracking-[0.5px] text-on-secondary">{review.desc}</p>
          </div>
        </article>
      ))}
    </div>
  )
}

const Star = ({ class: className }: { class?: string }) => <SvgImg name="rating" class={className} tinted />
