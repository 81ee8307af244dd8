import { batch, computed, type ReadonlySignal, type Signal, signal } from '@preact/signals'
import type { ComponentChild } from 'preact'
import { type Controller, createController } from '@/toolkit/motion/controller'
import { easeOut } from '@/toolkit/motion/curves'
import { noteArrival } from '@/toolkit/touch/doubleTapGuard'

/** How a page comes and goes: from the trailing edge over the page below, fading, or at once. */
export interface Transition {
  look?: 'slide' | 'fade' | 'none'
  duration?: number
  reverseDuration?: number
}

export interface Route extends Transition {
  /** The name by which the page can be found again on the stack. */
  name?: string
  args?: unknown
  page: () => ComponentChild
  /** Lies over its page and leaves it in view: a dialog, a sheet, a menu. */
  overlay?: boolean
  /** The class that carries the demo's colours; pages opened from this one wear it too. */
  skin?: string
  /** The page starts to move once this is fulfilled (its code is on the way), but takes its place at once. */
  ready?: Promise<unknown>
}

/** Asked before back leaves the page; `false` keeps it. */
export type Guard = () => boolean | Promise<boolean>

/** A route that lies on a stack. */
export interface Entry {
  readonly id: number
  readonly route: Route
  readonly entrance: Controller
  /** On its way out: takes no input and starts nothing any more. */
  readonly leaving: Signal<boolean>
  /** What shows it, once it does. */
  frame?: HTMLElement
  readonly guards: Set<{ depth: number; ask: Guard }>
  /** The pages of a nested application that this page holds. */
  readonly inner: Signal<Stack | undefined>
  /** Pages that this one replaces; they go when it has covered them. */
  replaces: Entry[]
  leave: (result?: unknown) => void
  /** A finger has moved it, so that it stands just where its entrance says until it rests again. */
  inHand: boolean
}

export type RouteTable = (name: string, args?: unknown) => Route

const SLIDE_MS = 400
/** For the whole way, once a finger has let go. */
const LET_GO_MS = 250
let lastId = 0

/** The pages of one application view, the oldest first. Draws nothing; `Navigator` shows it. */
export class Stack {
  readonly entries: Signal<readonly Entry[]>
  readonly live: ReadonlySignal<readonly Entry[]>
  /** How many times back can be pressed before this stack has nothing left to close. */
  readonly depth: ReadonlySignal<number>
  /** Stands for what lies above all pages: never covered by them, and asked first when the user goes back. */
  readonly layer = createEntry({ page: () => null }, 1)

  constructor(
    readonly routes: RouteTable,
    first: Route[],
    /** The page of an outer stack that holds this one. */
    readonly holder?: { stack: Stack; entry: Entry },
    /** Back on the last page leads to this one, unless it is the last page itself. */
    readonly home?: string,
    /** Back closes only its dialogs; from any of its pages it concerns the page that holds this stack. */
    readonly whole = false,
  ) {
    this.entries = signal(first.map((route) => createEntry(route, 1)))
    this.live = computed(() => this.entries.value.filter((entry) => !entry.leaving.value))
    this.depth = computed(() => {
      if (this.whole) return this.live.value.length - 1 - this.live.value.findLastIndex(isPage)
      const inner = this.live.value.reduce((sum, entry) => sum + (entry.inner.value?.depth.value ?? 0), 0)
      const homeless = this.home !== undefined && this.live.value[0]?.route.name !== this.home
      return this.live.value.length - 1 + inner + Number(homeless)
    })
  }

  get top() {
    return this.live.peek().at(-1)
  }

  /** Whether what `from` asks for still concerns the user: it is in view, at most under its own dialogs. */
  mayAct(from?: Entry): boolean {
    if (this.holder && !this.holder.stack.mayAct(this.holder.entry)) return false
    if (!from || from === this.layer) return true
    const live = this.live.peek()
    const place = live.indexOf(from)
    return place >= 0 && live.slice(place + 1).every((entry) => entry.route.overlay)
  }

  /** A page that takes the place of a named one can be found by that name, as the address does. */
  push(route: Route, replaced: readonly Entry[] = []): Promise<unknown> {
    const named = replaced.find((old) => old.route.name && old.route.name !== this.home)
    const name = route.name ?? named?.route.name
    const entry = createEntry({ ...route, name }, 0)
    const result = new Promise<unknown>((done) => {
      entry.leave = done
    })
    batch(() => {
      for (const old of replaced) {
        old.leaving.value = true
        old.leave()
        entry.replaces.push(old, ...old.replaces)
      }
      this.entries.value = [...this.entries.peek(), entry]
    })
    const enter = () => {
      noteArrival()
      if (!entry.leaving.peek()) entry.entrance.forward().then(() => this.remove(...entry.replaces.splice(0)))
    }
    if (route.ready) route.ready.then(enter)
    else enter()
    return result
  }

  /** Closes the top page, or `entry`, whatever guards it has. The last page takes its application along. */
  pop(result?: unknown, entry = this.top, { atOnce = false } = {}): void {
    if (!entry || entry.leaving.peek()) return
    if (this.isLast(entry)) {
      this.holder?.stack.pop(result, this.holder.entry)
      return
    }
    // Nobody is left without a page: a fresh home comes to lie below.
    if (this.home !== undefined && this.live.peek().length === 1)
      this.entries.value = [createEntry(this.routes(this.home), 1), ...this.entries.peek()]
    noteArrival()
    entry.leaving.value = true
    this.remove(...entry.replaces.splice(0))
    entry.leave(result)
    if (atOnce) {
      this.remove(entry)
      return
    }
    const { entrance, inHand } = entry
    const gone = inHand ? entrance.to(0, LET_GO_MS * entrance.progress.peek(), easeOut) : entrance.reverse()
    gone.then(() => this.remove(entry))
  }

  /** A finger holds the page at `place` of its entrance. One that is already leaving slips out of the hand. */
  hold(entry: Entry, place: number) {
    if (entry.leaving.peek()) return
    entry.inHand = true
    // Never quite 1: the page below has to stay in view while the finger is down.
    entry.entrance.set(Math.min(0.9999, place))
  }

  letGo(entry: Entry, closes: boolean) {
    if (entry.leaving.peek()) return
    if (closes && entry === this.top) return this.pop(undefined, entry)
    entry.entrance.to(1, LET_GO_MS * (1 - entry.entrance.progress.peek()), easeOut).then(() => {
      entry.inHand = false
    })
  }

  popUntil(name: string) {
    const above = this.above(name)
    // A dialog leaves with the page behind it; what that page has covered is in nobody's view.
    const inView = above.splice(above.findLastIndex(isPage))
    for (const entry of above) entry.leave()
    this.remove(...above)
    for (const entry of inView.reverse()) this.pop(undefined, entry)
  }

  /** The live pages above the one named so; all of them if there is none. */
  above(name?: string) {
    const live = this.live.peek()
    return live.slice(live.findLastIndex((entry) => entry.route.name === name) + 1)
  }

  /**
   * What the phone's back does here. `false`: nothing is left to close, it concerns whoever holds this stack. The page
   * goes `atOnce` where the browser has already moved it out of sight.
   */
  async back(how: { atOnce?: boolean } = {}): Promise<boolean> {
    const entry = this.top
    if (!entry) return false
    // A dialog on its way out still takes the back that was meant for it.
    const last = this.entries.peek().at(-1)
    if (last?.route.overlay && last.leaving.peek()) return true
    const inner = entry.inner.peek()
    if (inner && inner.depth.peek() > 0) return inner.back(how)
    if (this.asking === entry) return true
    this.asking = entry
    try {
      for (const ask of guardsOf(this, entry)) if (!(await ask())) return true
    } finally {
      this.asking = undefined
    }
    if (entry.leaving.peek()) return true
    if (this.isLast(entry)) return false
    this.pop(undefined, entry, how)
    return true
  }
  private asking?: Entry

  /** Whether the application ends with it; from any other last page, back leads home. */
  private isLast(entry: Entry) {
    return this.live.peek().length === 1 && (this.home === undefined || entry.route.name === this.home)
  }

  private remove(...gone: Entry[]) {
    if (!gone.length) return
    for (const entry of gone) entry.entrance.dispose()
    this.entries.value = this.entries.peek().filter((entry) => !gone.includes(entry))
  }
}

const isPage = (entry: Entry) => !entry.route.overlay

function createEntry(route: Route, value: number): Entry {
  const { look = 'slide', duration = look === 'none' ? 0 : SLIDE_MS, reverseDuration = duration } = route
  return {
    id: ++lastId,
    route: { ...route, look, duration, reverseDuration },
    entrance: createController(duration, { reverseDuration, value, prompt: true }),
    leaving: signal(false),
    guards: new Set(),
    inner: signal(undefined),
    replaces: [],
    inHand: false,
    leave: () => {},
  }
}

/** Who is asked before back leaves the page: what lies above it first, then from the innermost view outwards. */
export function guardsOf(stack: Stack, entry: Entry): Guard[] {
  const own = ({ guards }: Entry) => [...guards].sort((a, b) => b.depth - a.depth).map((guard) => guard.ask)
  const inner = entry.inner.peek()
  const within = inner?.top && (inner.whole ? own(inner.layer) : guardsOf(inner, inner.top))
  return [...own(stack.layer), ...(within || []), ...own(entry)]
}
