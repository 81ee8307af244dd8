import { CustomRoundedButton } from '../shared/CustomRoundedButton'

/** A button that floats over the bottom of a list. The list fades out behind it. */
export function StartButton({ onTap }: { onTap: () => void }) {
  return (
    <div
      data-bottom-bar
      class="pointer-events-none absolute inset-x-0 bottom-0 flex justify-center bg-linear-to-t from-white from-50% to-white/0 pt-40 pb-[calc(25px+var(--bottom-inset))]"
    >
      <CustomRoundedButton
        title="START"
        class="pointer-events-auto h-[6.5dvh] w-[84%] max-w-(--form)"
        boxClass="rounded-40 text-20"
        onTap={onTap}
      />
    </div>
  )
}
