import { PageTurner, type PageTurnerProps } from './PageTurner'

export function NumberBar(props: PageTurnerProps) {
  return <PageTurner {...props} renderContent={(index) => index + 1} />
}
