import { PageTurner, type PageTurnerProps } from './PageTurner'

export function DotBar(props: PageTurnerProps) {
  return <PageTurner {...props} renderContent={() => <span class="size-8 rounded-full bg-current" />} />
}
