import { batch, computed, type ReadonlySignal, type Signal, signal } from '@preact/signals'
import type { ComponentChild } from 'preact'
import { type AnimationControls, createAnimation } from '@/toolkit/motion/animation'
import { easeOut } from '@/toolkit/motion/curves'
import { ignoreDoubleTap } from '@/toolkit/touch/doubleTapGuard'

/** How a page opens and closes: by sliding over the page below from the trailing edge, by fading, or at once. */
export interface Transition {
  animation?: 'slide' | 'fade' | 'none'
  duration?: number
  reverseDuration?: number
}

export interface Route extends Transition {
  /** Identifies the page on the stack, for example for `popUntil`, and in the URL. */
  name?: string
  args?: unknown
  page: () => ComponentChild
  /** Whether the page below stays visible, as under dialogs, sheets and menus. */
  overlay?: boolean
  /** CSS class with the demo's colours. Pages that this one opens inherit it, except those from the route table. */
  skin?: string
  /**
   * Delays the transition until this promise resolves, such as while the page's code loads. The page is added to the
   * stack at once.
   */
  ready?: Promise<unknown>
}

/** Called when the user goes back, before the page closes. `false` keeps the page open. */
export type Guard = () => boolean | Promise<boolean>

/** A page or dialog that is open on a stack. */
export interface Entry {
  readonly id: number
  readonly route: Route
  readonly transition: AnimationControls
  /** Whether the page is closing. It then takes no input and can't open or close other pages. */
  readonly closing: Signal<boolean>
  /** The page's DOM element, once it is rendered. */
  element?: HTMLElement
  readonly guards: Set<{ depth: number; ask: Guard }>
  /** The stack of the nested application inside this page, if there is one. */
  readonly nestedStack: Signal<Stack | undefined>
  /** Pages that this one replaces. They are removed once this page covers them. */
  replaces: Entry[]
  resolve: (result?: unknown) => void
  /**
   * Whether a finger drags the page, or has released it and the page is still moving. Its position then follows
   * `transition` exactly, without easing.
   */
  isDragged: boolean
}

export type RouteTable = (name: string, args?: unknown) => Route

const SLIDE_MS = 400
/** How long a released page would take to slide across the whole screen. Shorter distances take less time. */
const RELEASE_MS = 250
let lastId = 0

/** The open pages of one application, oldest first. `Navigator` renders them. */
export class Stack {
  readonly entries: Signal<readonly Entry[]>
  readonly openEntries: ReadonlySignal<readonly Entry[]>
  /** How many times back can be pressed before this stack has nothing left to close. */
  readonly depth: ReadonlySignal<number>
  /**
   * Entry for the content above all pages of a `NestedApp`. No page covers it, and its guards are asked first when the
   * user goes back.
   */
  readonly topLayer = createEntry({ page: () => null }, 1)

  constructor(
    readonly routes: RouteTable,
    first: Route[],
    /** For a nested application: the outer stack, and the page in it that contains this stack. */
    readonly parent?: { stack: Stack; entry: Entry },
    /** Name of the home page. If another page is the last one open, going back replaces it with the home page. */
    readonly home?: string,
    /** Whether going back closes the whole nested application, from any of its pages. Open dialogs close first. */
    readonly closesAsWhole = false,
  ) {
    this.entries = signal(first.map((route) => createEntry(route, 1)))
    this.openEntries = computed(() => this.entries.value.filter((entry) => !entry.closing.value))
    this.depth = computed(() => {
      if (this.closesAsWhole)
        return this.openEntries.value.length - 1 - this.openEntries.value.findLastIndex(isPage)
      const nestedDepth = this.openEntries.value.reduce(
        (sum, entry) => sum + (entry.nestedStack.value?.depth.value ?? 0),
        0,
      )
      const isHomeMissing = this.home !== undefined && this.openEntries.value[0]?.route.name !== this.home
      return this.openEntries.value.length - 1 + nestedDepth + Number(isHomeMissing)
    })
  }

  get top() {
    return this.openEntries.peek().at(-1)
  }

  /** Whether the page `from` may open and close pages: it has to be open, with nothing but dialogs above it. */
  canNavigate(from?: Entry): boolean {
    if (this.parent && !this.parent.stack.canNavigate(this.parent.entry)) return false
    if (!from || from === this.topLayer) return true
    const openEntries = this.openEntries.peek()
    const index = openEntries.indexOf(from)
    return index >= 0 && openEntries.slice(index + 1).every((entry) => entry.route.overlay)
  }

  /**
   * Opens a page, in place of those in `replaced`. If it has no name, it takes over the name of a replaced page, so
   * that the URL stays the same and `popUntil` finds the new page.
   */
  push(route: Route, replaced: readonly Entry[] = []): Promise<unknown> {
    const named = replaced.find((old) => old.route.name && old.route.name !== this.home)
    const name = route.name ?? named?.route.name
    const entry = createEntry({ ...route, name }, 0)
    const result = new Promise<unknown>((resolve) => {
      entry.resolve = resolve
    })
    batch(() => {
      for (const old of replaced) {
        old.closing.value = true
        old.resolve()
        entry.replaces.push(old, ...old.replaces)
      }
      this.entries.value = [...this.entries.peek(), entry]
    })
    const enter = () => {
      ignoreDoubleTap()
      if (!entry.closing.peek())
        entry.transition.forward().then(() => this.remove(...entry.replaces.splice(0)))
    }
    if (route.ready) route.ready.then(enter)
    else enter()
    return result
  }

  /** Closes the top page or `entry` without asking its guards. A nested application closes with its last page. */
  pop(result?: unknown, entry = this.top, { atOnce = false } = {}): void {
    if (!entry || entry.closing.peek()) return
    if (this.isLast(entry)) {
      this.parent?.stack.pop(result, this.parent.entry)
      return
    }
    // Never leave the stack empty: add a new home page below the last one.
    if (this.home !== undefined && this.openEntries.peek().length === 1)
      this.entries.value = [createEntry(this.routes(this.home), 1), ...this.entries.peek()]
    ignoreDoubleTap()
    entry.closing.value = true
    this.remove(...entry.replaces.splice(0))
    entry.resolve(result)
    if (atOnce) {
      this.remove(entry)
      return
    }
    const { transition, isDragged } = entry
    const finished = isDragged
      ? transition.to(0, RELEASE_MS * transition.progress.peek(), easeOut)
      : transition.reverse()
    finished.then(() => this.remove(entry))
  }

  /** Sets the progress (0 to 1) of a page's transition while a finger drags the page, unless it is already closing. */
  drag(entry: Entry, progress: number) {
    if (entry.closing.peek()) return
    entry.isDragged = true
    // Always below 1: at 1, the page below is hidden, but it has to stay visible while the finger is down.
    entry.transition.set(Math.min(0.9999, progress))
  }

  release(entry: Entry, closes: boolean) {
    if (entry.closing.peek()) return
    if (closes && entry === this.top) return this.pop(undefined, entry)
    entry.transition.to(1, RELEASE_MS * (1 - entry.transition.progress.peek()), easeOut).then(() => {
      entry.isDragged = false
    })
  }

  popUntil(name: string) {
    const above = this.above(name)
    // Only the top page and its dialogs are visible, so only they are animated. Remove the pages in between at once.
    const inView = above.splice(Math.max(0, above.findLastIndex(isPage)))
    for (const entry of above) entry.resolve()
    this.remove(...above)
    for (const entry of inView.reverse()) this.pop(undefined, entry)
  }

  /** Returns the open pages above the one called `name`, or all open pages if there is none. */
  above(name?: string) {
    const openEntries = this.openEntries.peek()
    return openEntries.slice(openEntries.findLastIndex((entry) => entry.route.name === name) + 1)
  }

  /**
   * Closes the top dialog or page, as for the system back button or gesture, unless a guard refuses. `atOnce` skips the
   * animation, for when the browser has already played its own.
   */
  async back(options: { atOnce?: boolean } = {}): Promise<void> {
    const entry = this.top
    if (!entry) return
    // Back was meant for a dialog that is already closing, so don't close the page below it.
    const last = this.entries.peek().at(-1)
    if (last?.route.overlay && last.closing.peek()) return
    const nestedStack = entry.nestedStack.peek()
    if (nestedStack && nestedStack.depth.peek() > 0) return nestedStack.back(options)
    if (this.asking === entry) return
    this.asking = entry
    try {
      for (const ask of guardsOf(this, entry)) if (!(await ask())) return
    } finally {
      this.asking = undefined
    }
    if (!entry.closing.peek() && !this.isLast(entry)) this.pop(undefined, entry, options)
  }
  private asking?: Entry

  /** Whether this is the only open page, and no home page would open after it. */
  private isLast(entry: Entry) {
    return this.openEntries.peek().length === 1 && (this.home === undefined || entry.route.name === this.home)
  }

  private remove(...removed: Entry[]) {
    if (!removed.length) return
    for (const entry of removed) entry.transition.dispose()
    this.entries.value = this.entries.peek().filter((entry) => !removed.includes(entry))
  }
}

const isPage = (entry: Entry) => !entry.route.overlay

function createEntry(route: Route, value: number): Entry {
  const {
    animation = 'slide',
    duration = animation === 'none' ? 0 : SLIDE_MS,
    reverseDuration = duration,
  } = route
  return {
    id: ++lastId,
    route: { ...route, animation, duration, reverseDuration },
    transition: createAnimation(duration, { reverseDuration, value, startsAtOnce: true }),
    closing: signal(false),
    guards: new Set(),
    nestedStack: signal(undefined),
    replaces: [],
    isDragged: false,
    resolve: () => {},
  }
}

/**
 * Returns the guards to ask before going back, in this order: those of the content above all pages, those of a nested
 * application, and the page's own. Within each of them, the guard of the innermost component comes first.
 */
export function guardsOf(stack: Stack, entry: Entry): Guard[] {
  const innermostFirst = ({ guards }: Entry) =>
    [...guards].sort((a, b) => b.depth - a.depth).map((guard) => guard.ask)
  const nestedStack = entry.nestedStack.peek()
  const nestedGuards =
    nestedStack?.top &&
    (nestedStack.closesAsWhole
      ? innermostFirst(nestedStack.topLayer)
      : guardsOf(nestedStack, nestedStack.top))
  return [...innermostFirst(stack.topLayer), ...(nestedGuards || []), ...innermostFirst(entry)]
}
