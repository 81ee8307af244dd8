import { getImagePath } from '../shared/getImagePath'

interface MovementRowProps {
  image: string
  name: string
  time: string
  onTap: () => void
}

/** An exercise of the session. A tap starts the session with this exercise. */
export function MovementRow({ image, name, time, onTap }: MovementRowProps) {
  return (
    <button type="button" class="ink my-8 flex w-full gap-15 rounded-20" onClick={onTap}>
      <img
        src={getImagePath(image)}
        alt=""
        class="size-100 shrink-0 rounded-s-[20px] rounded-es-[25px] object-cover"
      />
      <span class="flex min-w-0 flex-col justify-evenly">
        <b class="truncate text-20/26">{name}</b>
        <span class="text-15">{time}</span>
      </span>
    </button>
  )
}
