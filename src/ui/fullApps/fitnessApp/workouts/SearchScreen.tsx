import { useSignal } from '@preact/signals'
import { BackButton } from '@/toolkit/controls/BackButton'
import { Field } from '@/toolkit/controls/Field'
import CloseIcon from '~icons/ic/baseline-close'
import ZoomInIcon from '~icons/ic/baseline-zoom-in'
import { Page } from '../shared/Page'
import { LevelRow } from './LevelRow'
import type { Level } from './workouts'

const recent = ['Abdominal', 'Full Body', 'Yoga Exercise', 'Aquat Movement', 'Dumbbell', 'leg Exercise'] // sic

export function SearchScreen() {
  const selectedLevel = useSignal<Level>(1)
  return (
    <Page class="scroll-y px-20 pt-[calc(2.5dvh+var(--top-inset))] pb-(--bottom-inset)">
      <Field
        hint="Serch" // sic
        leading={<BackButton class="text-primary" />}
        trailing={<ZoomInIcon class="me-12 text-24 text-primary" />}
        class="h-56 rounded-10 border border-primary bg-primary/1 focus-within:rounded-4"
        inputClass="text-16 font-bold placeholder:text-on-secondary"
      />
      <div class="mt-[2.5dvh] mb-8">
        <LevelRow selectedLevel={selectedLevel} />
      </div>
      <h2 class="border-t border-black/38 pt-8 text-20/30 font-bold">Recent</h2>
      {recent.map((text) => (
        <p key={text} class="flex h-56 items-center justify-between text-16">
          {text}
          <CloseIcon class="text-24 text-black/54" />
        </p>
      ))}
    </Page>
  )
}
