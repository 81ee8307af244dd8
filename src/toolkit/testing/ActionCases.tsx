import { useSignal } from '@preact/signals'
import { PressButton } from '@/toolkit/controls/PressButton'
import { chooseFile, choosePhoto } from '@/toolkit/device/files'
import { Entrance } from '@/toolkit/motion/Entrance'
import { CaseButton, Cases } from './Cases'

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
      <CaseButton onTap={() => redraws.value++}>Redraw</CaseButton>
      <CaseButton onTap={() => showName(chooseFile())}>Choose a file</CaseButton>
      <CaseButton onTap={() => showName(choosePhoto('camera'))}>Take a photo</CaseButton>
      <p>File: {file}</p>
    </Cases>
  )
}
