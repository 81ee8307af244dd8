import { useComputed, useSignal } from '@preact/signals'
import { useEffect } from 'preact/hooks'
import { Clip } from '@/toolkit/media/Clip'
import { type Player, useClip, useSound } from '@/toolkit/media/player'
import { SeekBar } from '@/toolkit/media/SeekBar'
import { formatDuration } from '@/toolkit/texts/dates'
import { anyClip } from './anyFiles'
import { CaseButton, Cases } from './Cases'
import { melody } from './melody'

const song = URL.createObjectURL(melody())

export function MediaCases() {
  const isOpen = useSignal(true)
  return (
    <Cases>
      {isOpen.value && <SongCase />}
      <CaseButton onTap={() => (isOpen.value = !isOpen.value)}>Close or open the song</CaseButton>
      <ClipCase />
    </Cases>
  )
}

/** Tries to play the song as soon as it is shown. Browsers may block sound until the user's first tap. */
function SongCase() {
  const sound = useSound(song, {
    title: 'A small tune',
    artist: 'The toolkit',
    picture: 'logo/icon-512.png',
  })
  useEffect(sound.play, [])
  return (
    <section>
      <SeekBar
        player={sound}
        class="text-[#048fff]"
        trackClass="h-2"
        restClass="bg-[#e0e0e0]"
        bufferedClass="bg-[#bbdefb]"
      />
      <PlayerState name="Song" player={sound} />
    </section>
  )
}

function ClipCase() {
  const clip = useClip(anyClip, { loop: true })
  useEffect(clip.play, [])
  return (
    <section>
      <Clip player={clip} class="h-240 w-full rounded-8 bg-black" />
      <SeekBar player={clip} class="text-error" thumbClass="size-12" />
      <PlayerState name="Clip" player={clip} />
    </section>
  )
}

function PlayerState({ name, player }: { name: string; player: Player }) {
  const state = useComputed(() => {
    const { failed, playing, position, duration } = player
    const status = failed.value ? 'failed' : playing.value ? 'plays' : 'rests'
    return `${name} ${status} at ${formatDuration(position.value)} of ${formatDuration(duration.value)}`
  })
  return (
    <>
      <p>{state}</p>
      <CaseButton onTap={player.toggle}>{`${name}: play or pause`}</CaseButton>
    </>
  )
}
