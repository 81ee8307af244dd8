export function Logo() {
  return <img src="assets/images/fullApps/cabrova/appicon.svg" alt="" class="relative size-120 shrink-0" />
}

interface BrandNameProps {
  /** Number of spaces between "CAB" and "ROVA". */
  gap: number
  end?: string
  class?: string
}

export function BrandName({ gap, end = '', class: className = '' }: BrandNameProps) {
  return (
    <span class={`whitespace-pre text-on-primary ${className}`}>
      <b class="font-bold">CAB</b>
      {' '.repeat(gap)}ROVA{end}
    </span>
  )
}
