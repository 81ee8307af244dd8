import { useSignal } from '@preact/signals'
import { PressButton } from '@/toolkit/controls/PressButton'
import { chooseFile, choosePhoto } from '@/toolkit/device/files'
import { Entrance } from '@/toolkit/motion/Entrance'
import { Cases, Try } from './Cases'

export function ActionCases() {
  const presses = useSignal(0)
  const redraws = useSignal(0)
  const file = useSignal('none yet')
  const showName = async (choice: Promise<File | undefined>) => {
    file.value = (await choice)?.name ?? 'nothing chosen'
  }
  return (
    <Cases>
      <PressButton
        scale={0.25}
        duration={200}
        class="rounded-8 bg-primary p-16 text-white"
        onPress={() => presses.value++}
      >
        Press
      </PressButton>
      <p>Presses: {presses}</p>
      {[300, 600].map((delay) => (
        <Entrance key={delay} delay={delay}>
          <p class="rounded-8 bg-black/5 p-16">
            In after {delay} ms, redrawn {redraws.value} times
          </p>
        </Entrance>
      ))}
      <Try onTap={() => redraws.value++}>Redraw</Try>
      <Try onTap={() => showName(chooseFile())}>Choose a file</Try>
      <Try onTap={() => showName(choosePhoto('camera'))}>Take a photo</Try>
      <p>File: {file}</p>
    </Cases>
  )
}
