import { Picture } from '../shared/pictures'
import type { Timed } from './records'

/** A grid of sessions, with two per row on a phone and more on wider screens. */
export function SessionGrid({ list }: { list: readonly Timed[] }) {
  return (
    <ul class="grid grid-cols-[repeat(auto-fill,minmax(min(180px,45%),1fr))] gap-5 pt-10">
      {list.map((session) => (
        <SessionTile key={session.name} session={session} class="aspect-square" />
      ))}
    </ul>
  )
}

export function SessionTile({ session, class: className }: { session: Timed; class: string }) {
  return (
    <li class={`relative m-5 overflow-hidden rounded-10 text-white ${className}`}>
      <Picture name={session.picture} class="size-full" />
      <div class="absolute inset-0 flex flex-col justify-end bg-linear-to-b from-transparent from-50% to-black/85 ps-10 pe-20 pb-10">
        <h2 class="text-14/18 font-bold">{session.name}</h2>
        <p class="pt-6 text-10/13">{session.duration}</p>
      </div>
    </li>
  )
}
