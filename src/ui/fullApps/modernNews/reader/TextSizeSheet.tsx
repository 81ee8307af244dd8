import type { Signal } from '@preact/signals'
import { useEffect } from 'preact/hooks'
import { Slider } from '@/toolkit/controls/Slider'
import { text } from '../language/texts'
import { fontValue } from '../session'
import { Icon } from '../shared/Icon'

const sizeText = (size: number) => String(Math.round(size))

export function TextSizeSheet({ size }: { size: Signal<number> }) {
  useEffect(() => {
    const initialSize = size.peek()
    let hasChanged = false
    return size.subscribe((newSize) => {
      hasChanged ||= newSize !== initialSize
      if (hasChanged) fontValue.value = sizeText(newSize)
    })
  }, [])
  return (
    <div class="px-25 pt-25 pb-[calc(30px+var(--bottom-inset))]">
      <h2 class="title-large mb-45 flex items-center justify-center gap-10">
        <Icon name="textsize_icon.svg" class="size-23 text-soft" />
        {text('txtSize_lbl')}
      </h2>
      <Slider
        value={size}
        min={15}
        max={40}
        step={2.5}
        label={text('txtSize_lbl')}
        text={sizeText}
        restClass="ticks"
        thumbClass="size-24 elevation-1"
        bubbleClass="bg-[#ff5252] text-14"
      />
    </div>
  )
}
