import { Picture } from '../shared/pictures'
import type { SleepSoundModel } from './records'

/** A scrollable row of sounds, each a round picture with the name over it. */
export function SoundRow({ sounds }: { sounds: readonly SleepSoundModel[] }) {
  return (
    <ul class="scroll-x -mx-10 flex gap-15 px-10 pt-15">
      {sounds.map((sound) => (
        <li key={sound.name} class="relative size-[calc(100dvh/10.9)] min-w-72 min-h-72 shrink-0">
          <Picture name={sound.picture} class="size-full rounded-35" />
          <span class="absolute inset-0 flex items-center justify-center rounded-35 bg-black/35 px-4 text-center font-heading text-12/14 font-bold tracking-[0.5px] text-white">
            {sound.name}
          </span>
        </li>
      ))}
    </ul>
  )
}
