import { DisplayCourseImage } from '../shared/pictures'
import type { LessonGroup } from './lessons'

interface GroupRowProps {
  group: LessonGroup
  onTap?: () => void
  /** Class that sets the row's padding. */
  class: string
}

/** A row with a school subject and the date and number of its lessons. */
export function GroupRow({ group, onTap, class: className }: GroupRowProps) {
  return (
    <li>
      <button
        type="button"
        class={`ink card flex w-full items-center gap-16 text-start ${className}`}
        onClick={onTap}
      >
        <DisplayCourseImage name={group.picture} class="size-60 shrink-0 rounded-full" />
        <span class="min-w-0 space-y-5 text-14/17 text-on-secondary">
          <span class="block text-16/20 text-on-background">{group.subject}</span>
          <span class="block">
            {group.date} {group.time}
          </span>
          <span class="block">{group.count}</span>
        </span>
      </button>
    </li>
  )
}
