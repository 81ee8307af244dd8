import { PageTurner, type PageTurnerProps } from './PageTurner'

export function NumberBar(props: PageTurnerProps) {
  return <PageTurner {...props} mark={(index) => index + 1} />
}
