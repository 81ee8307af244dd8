import { type ComponentProps, h } from 'preact'

/**
 * Creates an icon component with the size and colour of the text around it. Imports such as
 * `import BackIcon from '~icons/ic/baseline-arrow-back'` are compiled to a call of this function.
 */
export const icon = (viewBox: string, __html: string) => (props: ComponentProps<'svg'>) =>
  h('svg', {
    viewBox,
    width: '1em',
    height: '1em',
    'aria-hidden': !props['aria-label'],
    ...props,
    dangerouslySetInnerHTML: { __html },
  })
