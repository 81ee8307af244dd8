import { type Signal, useSignal } from '@preact/signals'
import type { ComponentChild } from 'preact'
import { useLayoutEffect, useRef } from 'preact/hooks'

interface LongTextProps {
  children: string
  /** How many lines are shown at first. */
  lines: number
  more: string
  less: string
  /** Whether the `more` button is placed under the text, even under a short one, instead of after its last word. */
  below?: boolean
  class?: string
  /** Classes of the `more` button. */
  moreClass?: string
}

/** A text that is cut off after `lines` lines. The button after it shows the rest, and hides it again. */
export function LongText({ children: text, lines, more, less, below = false, ...props }: LongTextProps) {
  const open = useSignal(false)
  const turn = <Turn open={open} label={open.value ? less : more} class={props.moreClass} />
  if (!below)
    return (
      <CutText text={text} lines={lines} open={open.value} class={props.class}>
        {turn}
      </CutText>
    )
  return (
    <div class={`flex flex-col items-start ${props.class ?? ''}`}>
      <p class={open.value ? '' : 'line-clamp-(--lines)'} style={`--lines:${lines}`}>
        {text}
      </p>
      {turn}
    </div>
  )
}

interface TurnProps {
  open: Signal<boolean>
  label: string
  class?: string
}

/** The `more` or `less` button. It is only as large as its label, but has a larger touch area. */
const Turn = ({ open, label, class: className = 'font-bold text-primary' }: TurnProps) => (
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

interface CutTextProps extends Pick<LongTextProps, 'lines' | 'class'> {
  text: string
  open: boolean
  /** Placed after the text, on its last line. Hidden if the whole text fits. */
  children: ComponentChild
}

function CutText({ text, lines, open, children, ...props }: CutTextProps) {
  const paragraph = useRef<HTMLParagraphElement>(null)
  useLayoutEffect(() => {
    const box = paragraph.current
    const [words, end] = (box?.children ?? []) as HTMLElement[]
    if (!box || !words || !end) return
    /** Shows only the first `letters` characters and returns the resulting height. */
    const show = (letters: number) => {
      words.textContent = text.slice(0, letters).trimEnd()
      return box.offsetHeight
    }
    const cut = () => {
      end.hidden = false
      const most = (lines + 0.5) * show(0)
      end.hidden = true
      if (show(text.length) < most) return
      end.hidden = false
      if (open) return
      let fits = 0
      let tooLong = text.length
      while (tooLong - fits > 1) {
        const letters = Math.floor((fits + tooLong) / 2)
        if (show(letters) < most) fits = letters
        else tooLong = letters
      }
      show(fits)
    }
    cut()
    let width = box.offsetWidth
    const sizes = new ResizeObserver(() => {
      if (box.offsetWidth === width) return
      width = box.offsetWidth
      cut()
    })
    sizes.observe(box)
    // A font that loads late changes the width of the text, so cut it again.
    document.fonts.addEventListener('loadingdone', cut)
    return () => {
      sizes.disconnect()
      document.fonts.removeEventListener('loadingdone', cut)
    }
  }, [text, lines, open])
  return (
    <p ref={paragraph} class={props.class}>
      <span />
      {children}
    </p>
  )
}
