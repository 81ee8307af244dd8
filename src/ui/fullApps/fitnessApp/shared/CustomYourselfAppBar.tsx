interface CustomYourselfAppBarProps {
  title: string
  substring?: string
  /** Classes of the title: its font size and alignment. */
  titleClass?: string
}

/** A large title with an explanation. Line breaks are kept, except in the title on a phone in landscape. */
export function CustomYourselfAppBar({
  title,
  substring = '',
  titleClass = 'text-25/33 text-center',
}: CustomYourselfAppBarProps) {
  return (
    <header class="pt-[calc(3dvh+var(--top-inset))]">
      <h1
        class={`font-bold whitespace-pre-line sideways:text-22/28 sideways:whitespace-normal ${titleClass}`}
      >
        {/* Preserves double spaces, but not the spaces around line breaks, which would shift the lines. */}
        {title.replaceAll('  ', ' \u00a0')}
      </h1>
      <p class="mt-[1dvh] min-h-20 px-10 sideways:min-h-0 text-center text-[clamp(13px,3.6vw,15px)]/[1.4] font-medium whitespace-pre-wrap">
        {substring}
      </p>
    </header>
  )
}
