import { type Signal, useComputed, useSignal, useSignalEffect } from '@preact/signals'
import type { ComponentChildren, RefObject } from 'preact'
import { useLayoutEffect, useRef } from 'preact/hooks'
import { useAnimation } from '@/toolkit/motion/animation'
import { easeInOut } from '@/toolkit/motion/curves'
import { BackGuard } from '@/toolkit/pages/BackGuard'
import { useOutsideEvents } from './outsideEvents'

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
  // Not on `pointerdown`, which would close the list as soon as the user starts to scroll the page.
  useOutsideEvents(open, [anchor, list], close, ['click'])
  return (
    <BackGuard
      active={open.value}
      onBack={() => {
        close()
        return false
      }}
    >
      {isShown.value && (
        <UnrolledList {...props} anchor={anchor} list={list} progress={unrolling.progress} onChoose={close} />
      )}
    </BackGuard>
  )
}

interface UnrolledListProps extends Omit<AnchoredListProps, 'open'> {
  list: RefObject<HTMLElement | null>
  progress: { readonly value: number }
  onChoose: () => void
}

function UnrolledList({
  anchor,
  list,
  progress,
  onChoose,
  label = 'Choices',
  children,
  ...props
}: UnrolledListProps) {
  const position = useSignal<Position | undefined>(undefined)
  useLayoutEffect(() => {
    const updatePosition = () => {
      if (anchor.current && list.current) position.value = computePosition(anchor.current, list.current)
    }
    updatePosition()
    const observer = new ResizeObserver(updatePosition)
    if (anchor.current) observer.observe(anchor.current)
    return () => observer.disconnect()
  }, [])
  const slideStyle = useComputed(() => {
    const hiddenPercent = 100 - 100 * easeInOut(progress.value)
    return `max-height:${position.value?.maxHeight}px;transform:translateY(${position.value?.isAbove ? hiddenPercent : -hiddenPercent}%)`
  })
  return (
    // biome-ignore lint/a11y/useKeyWithClickEvents: its buttons handle the keyboard
    <section
      ref={list}
      aria-label={label}
      data-anchored
      class="absolute z-10"
      style={useComputed(() => position.value?.style ?? '')}
      onClick={(event) => (event.target as Element).closest('button') && onChoose()}
    >
      <div class={`scroll-y ${props.class ?? 'rounded-4 bg-background elevation-8'}`} style={slideStyle}>
        {children}
      </div>
    </section>
  )
}

interface Position {
  style: string
  /** In px. A taller list scrolls. */
  maxHeight: number
  isAbove: boolean
}

/** Px between the field and its list, and between the list and the edge of the page or scroll container. */
const GAP = 5
const MARGIN = 15
/** In px. With less space than this below the field, the list opens above the field if there is more space. */
const MIN_SPACE_BELOW = 160
/**
 * Negative `clip-path` inset that leaves the list's shadow visible. On the side next to the field, the inset is 0,
 * which hides the part of the list that has yet to slide out.
 */
const SHADOW_INSET = '-40px'

function computePosition(field: HTMLElement, list: HTMLElement): Position {
  const fieldBox = field.getBoundingClientRect()
  const parentBox = (list.offsetParent ?? document.body).getBoundingClientRect()
  const visibleBox = (field.closest('.scroll-y, .page') ?? document.body).getBoundingClientRect()
  const spaceBelow = visibleBox.bottom - fieldBox.bottom - GAP - MARGIN
  const spaceAbove = fieldBox.top - visibleBox.top - GAP - MARGIN
  const isAbove = spaceBelow < Math.min(MIN_SPACE_BELOW, list.scrollHeight) && spaceAbove > spaceBelow
  const width = `left:${fieldBox.left - parentBox.left}px;width:${fieldBox.width}px`
  return {
    isAbove,
    maxHeight: isAbove ? spaceAbove : spaceBelow,
    style: isAbove
      ? `${width};bottom:${parentBox.bottom - fieldBox.top + GAP}px;clip-path:inset(${SHADOW_INSET} ${SHADOW_INSET} 0)`
      : `${width};top:${fieldBox.bottom - parentBox.top + GAP}px;clip-path:inset(0 ${SHADOW_INSET} ${SHADOW_INSET})`,
  }
}
