import { signal } from '@preact/signals'

/** The handles of whom the user follows. */
const followed = signal<readonly string[]>([])

export function FollowButton({ handle, class: className }: { handle: string; class: string }) {
  const isFollowed = followed.value.includes(handle)
  return (
    <button
      type="button"
      aria-pressed={isFollowed}
      class={`dims relative w-[min(25vw,120px)] rounded-5 border text-center transition-colors reach-10 aria-pressed:border-transparent aria-pressed:bg-blue aria-pressed:text-white ${className}`}
      onClick={() => {
        followed.value = isFollowed
          ? followed.value.filter((other) => other !== handle)
          : [...followed.value, handle]
      }}
    >
      {isFollowed ? 'Following' : 'Follow'}
    </button>
  )
}
