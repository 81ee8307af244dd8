import { IconButton } from '@/toolkit/controls/IconButton'
import BookmarkedIcon from '~icons/ic/baseline-bookmark'
import BookmarkIcon from '~icons/ic/baseline-bookmark-border'
import { getImagePath } from '../shared/getImagePath'
import type { Workout } from './workouts'

interface WorkoutCardProps {
  workout: Workout
  /** If left out, the card can't be tapped. */
  onTap?: () => void
  /** Classes of the card: its size. */
  class: string
  nameClass?: string
  factsClass?: string
  /** Shown between time and level. */
  separator?: string
}

/** A picture with the workout's name. A tap anywhere except on the bookmark button calls `onTap`. */
export function WorkoutCard({
  workout,
  onTap,
  nameClass = 'text-20 font-bold',
  factsClass = 'text-14 font-bold',
  separator = '  |  ',
  ...props
}: WorkoutCardProps) {
  return (
    <article
      class={`relative flex flex-col justify-end overflow-hidden rounded-25 text-white ${props.class}`}
    >
      <img
        src={getImagePath(workout.image ?? workout.images[0] ?? '')}
        alt=""
        class={`absolute inset-0 size-full object-cover ${workout.isLow ? 'object-[68%_100%]' : 'object-[68%_35%]'}`}
      />
      <div class="shaded absolute inset-0" />
      {onTap && (
        <button
          type="button"
          aria-label={workout.name}
          class="ink absolute inset-0 rounded-25"
          onClick={onTap}
        />
      )}
      <div class="pointer-events-none relative ps-18 text-shadow-[0_1px_8px_rgb(0_0_0/0.5)]">
        <h3 class={`truncate pe-10 leading-[1.2] ${nameClass}`}>{workout.name}</h3>
        <p class={`flex items-center justify-between whitespace-pre ${factsClass}`}>
          {`${workout.time}${separator}${workout.level}`}
          <IconButton
            label={`${workout.isBookmark ? 'Bookmarked' : 'Bookmark'} ${workout.name}`}
            class="pointer-events-auto -ms-12"
          >
            {workout.isBookmark ? <BookmarkedIcon /> : <BookmarkIcon />}
          </IconButton>
        </p>
      </div>
    </article>
  )
}
