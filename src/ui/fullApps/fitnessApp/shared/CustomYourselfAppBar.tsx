interface CustomYourselfAppBarProps {
  title: string
  substring?: string
  /** Size and place of the title. */
  titleClass?: string
}

/** A large title with its explanation, each broken into lines as it was written. */
export function CustomYourselfAppBar({
  title,
  substring = '',
  titleClass = 'text-25/33 text-center',
}: CustomYourselfAppBarProps) {
  return (
    <header class="pt-[calc(3dvh+var(--top-inset))]">
      <h1 class={`font-bold whitespace-pre-line flat:text-22/28 flat:whitespace-normal ${titleClass}`}>
        {/* A double blank stays, those around a line's end don't: they would shift it. */}
        {title.replaceAll('  ', ' \u00a0')}
      </h1>
      <p class="mt-[1dvh] min-h-20 px-10 flat:min-h-0 text-center text-[clamp(13px,3.6vw,15px)]/[1.4] font-medium whitespace-pre-wrap">
        {substring}
      </p>
    </header>
  )
}
