import { PageTurner, type PageTurnerProps } from './PageTurner'

export const DotBar = (props: PageTurnerProps) => (
  <PageTurner {...props} mark={() => <span class="size-8 rounded-full bg-current" />} />
)
