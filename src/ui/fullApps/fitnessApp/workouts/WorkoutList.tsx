import type { AnimationControls } from '@/toolkit/motion/animation'
import { useNavigation } from '@/toolkit/pages/navigation'
import { SlideIn } from '../shared/entrance'
import { WorkoutCard } from './WorkoutCard'
import type { Workout } from './workouts'

interface WorkoutListProps {
  workouts: readonly Workout[]
  /** The animation in which each card slides up by its own height. If left out, the cards don't slide. */
  entrance?: AnimationControls
  cardClass?: string
  nameClass?: string
  factsClass?: string
}

/** A list of workout cards, with several per row on wide screens. A tap on a card opens its workout. */
export function WorkoutList({
  workouts,
  entrance,
  cardClass = 'h-[max(20dvh,140px)]',
  ...styles
}: WorkoutListProps) {
  const navigation = useNavigation()
  return (
    <div class="grid grid-cols-[repeat(auto-fill,minmax(min(100%,320px),1fr))] gap-15 pb-15">
      {workouts.map((workout) => {
        const card = (
          <WorkoutCard
            key={workout.name}
            workout={workout}
            class={cardClass}
            onTap={() => navigation.push('workoutdetailscreen', { args: { Model: workout } })}
            {...styles}
          />
        )
        if (!entrance) return card
        return (
          <SlideIn key={workout.name} entrance={entrance} y={1}>
            {card}
          </SlideIn>
        )
      })}
    </div>
  )
}
