import { Stars } from '@/toolkit/controls/RatingBar'
import { useNavigation } from '@/toolkit/pages/navigation'
import type { Review } from '../movies/movies'
import { Picture } from '../shared/pictures'
import { YellowButton } from '../shared/YellowButton'
import { ReviewActivity } from './ReviewActivity'

export function Reviews({ reviews }: { reviews: readonly Review[] }) {
  const navigation = useNavigation()
  return (
    <div class="flex flex-col px-column-16 pt-8 pb-32">
      {reviews.map(({ name, imgurl, comment, rating, time }) => (
        <article key={name} class="flex gap-14 border-b border-white/10 py-16">
          <Picture name={imgurl} class="size-48 shrink-0 rounded-full" />
          <div class="flex min-w-0 grow flex-col gap-10">
            <p class="text-14/20">{comment}</p>
            <p class="grid grid-cols-3 items-center text-12 text-secondary">
              <span class="text-(--link)">{name}</span>
              <Stars rating={Number(rating)} starClass="size-14" />
              <span class="text-end">{time}</span>
            </p>
          </div>
        </article>
      ))}
      <YellowButton class="mt-28 rounded-10" onTap={() => navigation.push(() => <ReviewActivity />)}>
        Write a review
      </YellowButton>
    </div>
  )
}
