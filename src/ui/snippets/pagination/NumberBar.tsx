import { PageTurner, type PageTurnerProps } from './PageTurner'

export const NumberBar = (props: PageTurnerProps) => <PageTurner {...props} mark={(index) => index + 1} />
