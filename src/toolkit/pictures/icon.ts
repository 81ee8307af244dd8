import { type ComponentProps, h } from 'preact'

/** An icon of the letters' size and colour. `import BackIcon from '~icons/ic/baseline-arrow-back'` makes one. */
export const icon = (viewBox: string, __html: string) => (props: ComponentProps<'svg'>) =>
  h('svg', {
    viewBox,
    width: '1em',
    height: '1em',
    'aria-hidden': !props['aria-label'],
    ...props,
    dangerouslySetInnerHTML: { __html },
  })
