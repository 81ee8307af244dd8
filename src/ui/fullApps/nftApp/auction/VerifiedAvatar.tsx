import CheckIcon from '~icons/ic/baseline-check'
import { Avatar } from '../shared/images'

export function VerifiedAvatar({ name = 'nftgirl.jpg' }: { name?: string }) {
  return (
    <span class="relative shrink-0">
      <Avatar name={name} class="size-50" />
      <span class="absolute end-0 bottom-0 flex size-20 items-center justify-center rounded-full bg-[#4caf50] text-14 text-white">
        <CheckIcon />
      </span>
    </span>
  )
}
