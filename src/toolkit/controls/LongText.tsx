import { type Signal, useSignal } from '@preact/signals'
import type { ComponentChild } from 'preact'
import { useLayoutEffect, useRef } from 'preact/hooks'

interface LongTextProps {
  children: string
  /** How many lines are shown at first. */
  lines: number
  more: string
  less: string
  /** Puts the `more` button below the text instead of on its last line, and shows it even if the whole text fits. */
  below?: boolean
  class?: string
  /** Classes of the `more` button. */
  moreClass?: string
}

/** A text that is cut off after `lines` lines. The button after it shows the rest, and hides it again. */
export function LongText({ children: text, lines, more, less, below = false, ...props }: LongTextProps) {
  const open = useSignal(false)
  const toggleButton = <ToggleButton open={open} label={open.value ? less : more} class={props.moreClass} />
  if (!below)
    return (
      <TruncatedText text={text} lines={lines} open={open.value} class={props.class}>
        {toggleButton}
      </TruncatedText>
    )
  return (
    <div class={`flex flex-col items-start ${props.class ?? ''}`}>
      <p class={open.value ? '' : 'line-clamp-(--lines)'} style={`--lines:${lines}`}>
        {text}
      </p>
      {toggleButton}
    </div>
  )
}

interface ToggleButtonProps {
  open: Signal<boolean>
  label: string
  class?: string
}

/** The `more` or `less` button. It is only as large as its label, but has a larger touch area. */
const ToggleButton = ({ open, label, class: className = 'font-bold text-primary' }: ToggleButtonProps) => (
  <button
    type="button"
    aria-expanded={open.value}
    class={`relative whitespace-pre after:absolute after:-inset-x-8 after:-inset-y-12 ${className}`}
    onClick={() => {
      open.value = !open.value
    }}
  >
    {label}
  </button>
)

interface TruncatedTextProps extends Pick<LongTextProps, 'lines' | 'class'> {
  text: string
  open: boolean
  /** Placed after the text, on its last line. Hidden if the whole text fits. */
  children: ComponentChild
}

function TruncatedText({ text, lines, open, children, ...props }: TruncatedTextProps) {
  const paragraph = useRef<HTMLParagraphElement>(null)
  useLayoutEffect(() => {
    const element = paragraph.current
    const [textSpan, button] = (element?.children ?? []) as HTMLElement[]
    if (!element || !textSpan || !button) return
    /** Shows only the first `length` characters and returns the resulting height. */
    const show = (length: number) => {
      textSpan.textContent = text.slice(0, length).trimEnd()
      return element.offsetHeight
    }
    const truncate = () => {
      button.hidden = false
      const maxHeight = (lines + 0.5) * show(0)
      button.hidden = true
      if (show(text.length) < maxHeight) return
      button.hidden = false
      if (open) return
      let fits = 0
      let tooLong = text.length
      while (tooLong - fits > 1) {
        const middle = Math.floor((fits + tooLong) / 2)
        if (show(middle) < maxHeight) fits = middle
        else tooLong = middle
      }
      show(fits)
    }
    truncate()
    let width = element.offsetWidth
    const observer = new ResizeObserver(() => {
      if (element.offsetWidth === width) return
      width = element.offsetWidth
      truncate()
    })
    observer.observe(element)
    // A font that loads late changes the width of the text, so truncate it again.
    document.fonts.addEventListener('loadingdone', truncate)
    return () => {
      observer.disconnect()
      document.fonts.removeEventListener('loadingdone', truncate)
    }
  }, [text, lines, open])
  return (
    <p ref={paragraph} class={props.class}>
      <span />
      {children}
    </p>
  )
}
