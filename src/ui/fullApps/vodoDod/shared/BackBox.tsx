import { useNavigation } from '@/toolkit/pages/navigation'
import BackIcon from '~icons/ic/round-arrow-back'
import { CustomBox } from './CustomBox'
import { mint, pageColor } from './colors'

/** A back button. It closes its page, or calls `onPressed` instead if given. */
export function BackBox({ onPressed }: { onPressed?: () => void }) {
  const navigation = useNavigation()
  return (
    <CustomBox
      faceColor={mint.faceColor}
      edgeColor={pageColor}
      pressOffset={['0px', '7%']}
      onPressed={onPressed ?? (() => navigation.pop())}
      label="Back"
      class="ms-10 h-[calc(6*var(--h))] w-[calc(12*var(--w))] shrink-0 rounded-20 border pb-5"
    >
      <BackIcon class="text-24" />
    </CustomBox>
  )
}
