import { type Signal, useComputed, useSignal, useSignalEffect } from '@preact/signals'
import type { ComponentChildren, RefObject } from 'preact'
import { useLayoutEffect, useRef } from 'preact/hooks'
import { useAnimation } from '@/toolkit/motion/animation'
import { easeInOut } from '@/toolkit/motion/curves'
import { BackGuard } from '@/toolkit/pages/BackGuard'
import { useElsewhere } from './elsewhere'

interface AnchoredListProps {
  /** The button that opens the list, or the text field that the list fills in. */
  anchor: RefObject<HTMLElement | null>
  open: Signal<boolean>
  /** The choices, as buttons. A tap on one also closes the list. */
  children: ComponentChildren
  /** Accessible name of the list. */
  label?: string
  class?: string
}

/**
 * A drop-down list of choices right below its field and as wide as the field. Render it next to the field, so that both
 * scroll together. It overlaps the content below. Going back or a tap elsewhere closes it.
 */
export function AnchoredList({ anchor, open, ...props }: AnchoredListProps) {
  const list = useRef<HTMLElement>(null)
  const unrolling = useAnimation(200)
  const isShown = useComputed(() => open.value || unrolling.progress.value > 0)
  const close = () => {
    open.value = false
  }
  useSignalEffect(() => {
    if (open.value) unrolling.forward()
    else {
      // The focused choice is about to be removed, so the field gets the focus back.
      if (list.current?.contains(document.activeElement)) anchor.current?.focus({ preventScroll: true })
      unrolling.reverse()
    }
  })
  // On `click`, so that the list stays open while the page is scrolled.
  useElsewhere(open, [anchor, list], close, ['click'])
  return (
    <BackGuard
      active={open.value}
      onBack={() => {
        close()
        return false
      }}
    >
      {isShown.value && (
        <Unrolled {...props} anchor={anchor} list={list} progress={unrolling.progress} onChoose={close} />
      )}
    </BackGuard>
  )
}

interface UnrolledProps extends Omit<AnchoredListProps, 'open'> {
  list: RefObject<HTMLElement | null>
  progress: { readonly value: number }
  onChoose: () => void
}

function Unrolled({
  anchor,
  list,
  progress,
  onChoose,
  label = 'Choices',
  children,
  ...props
}: UnrolledProps) {
  const place = useSignal<Place | undefined>(undefined)
  useLayoutEffect(() => {
    const take = () => {
      if (anchor.current && list.current) place.value = placeBeside(anchor.current, list.current)
    }
    take()
    const sizes = new ResizeObserver(take)
    if (anchor.current) sizes.observe(anchor.current)
    return () => sizes.disconnect()
  }, [])
  const moves = useComputed(() => {
    const hidden = 100 - 100 * easeInOut(progress.value)
    return `max-height:${place.value?.room}px;transform:translateY(${place.value?.above ? hidden : -hidden}%)`
  })
  return (
    // biome-ignore lint/a11y/useKeyWithClickEvents: its buttons handle the keyboard
    <section
      ref={list}
      aria-label={label}
      data-anchored
      class="absolute z-10"
      style={useComputed(() => place.value?.style ?? '')}
      onClick={(event) => (event.target as Element).closest('button') && onChoose()}
    >
      <div class={`scroll-y ${props.class ?? 'rounded-4 bg-background elevation-8'}`} style={moves}>
        {children}
      </div>
    </section>
  )
}

interface Place {
  style: string
  /** Maximum height of the list in px. A longer list scrolls. */
  room: number
  above: boolean
}

/** Px between the field and its list, and between the list and the edge of the page or scroll container. */
const GAP = 5
const MARGIN = 15
/** In px. With less space below the field, the list opens above it if there is more space there. */
const LEAST = 160
/** Negative `clip-path` inset that leaves the shadow uncut, except on the field's side, where the list slides out. */
const SHADOW = '-40px'

function placeBeside(field: HTMLElement, list: HTMLElement): Place {
  const box = field.getBoundingClientRect()
  const base = (list.offsetParent ?? document.body).getBoundingClientRect()
  const area = (field.closest('.scroll-y, .page') ?? document.body).getBoundingClientRect()
  const below = area.bottom - box.bottom - GAP - MARGIN
  const over = box.top - area.top - GAP - MARGIN
  const above = below < Math.min(LEAST, list.scrollHeight) && over > below
  const width = `left:${box.left - base.left}px;width:${box.width}px`
  return {
    above,
    room: above ? over : below,
    style: above
      ? `${width};bottom:${base.bottom - box.top + GAP}px;clip-path:inset(${SHADOW} ${SHADOW} 0)`
      : `${width};top:${box.bottom - base.top + GAP}px;clip-path:inset(0 ${SHADOW} ${SHADOW})`,
  }
}
