import { type ReadonlySignal, useComputed } from '@preact/signals'
import { type ComponentChild, createContext } from 'preact'
import { useContext, useMemo } from 'preact/hooks'
import type { Entry, Route, Stack, Transition } from './stack'

export const PageContext = createContext<{ stack: Stack; entry: Entry } | undefined>(undefined)

/** What to open: a name in the route table, or a function that renders the page: `() => <CakeScreen cake={cake} />`. */
export type Target = string | (() => ComponentChild)

export interface PushOptions extends Transition {
  name?: string
  args?: unknown
  /** CSS class with the new page's colours, if they differ from those of this page. */
  skin?: string
}

/**
 * Opens and closes pages on behalf of one page, but only while that page is open and no other page covers it. So a
 * double tap can't open a page twice, and a late timer can't take the user to another page.
 */
export interface Navigation {
  /** Opens a page. Resolves with its result once it closes, or with `undefined` if it was closed without one. */
  push<Result = unknown>(target: Target, options?: PushOptions): Promise<Result | undefined>
  /** Loads the code of the page called `name` in advance, such as on `pointerdown` on the button that opens it. */
  prefetch(name: string): void
  /** Opens a page in place of the top page or dialog. */
  replace(target: Target, options?: PushOptions): void
  /** Opens a page in place of all pages above the one called `name`, or of all pages if there is none. */
  replaceAbove(name: string, target: Target, options?: PushOptions): void
  /** Closes the top page or dialog. */
  pop(result?: unknown): void
  popUntil(name: string): void
  /** Goes back as if the user had pressed back: guards are asked first. */
  back(): void
  /** Opens a dialog, sheet or menu. Only works from the top page or dialog, so a double tap opens just one. */
  show<Result = unknown>(route: Route): Promise<Result | undefined>
  /** The navigation of the application that contains this nested one. */
  readonly outer?: Navigation
}

export function navigationOf(stack: Stack, entry?: Entry): Navigation {
  const routeTo = (target: Target, options: PushOptions = {}): Route =>
    typeof target === 'string'
      ? { ...stack.routes(target, options.args), ...options }
      : { skin: entry?.route.skin, page: target, ...options }
  const never = new Promise<undefined>(() => {})

  return {
    push: <Result>(target: Target, options?: PushOptions) =>
      stack.canNavigate(entry) ? (stack.push(routeTo(target, options)) as Promise<Result>) : never,
    prefetch(name) {
      stack.routes(name)
    },
    replace(target, options) {
      const top = stack.top
      if (stack.canNavigate(entry) && top) stack.push(routeTo(target, options), [top])
    },
    replaceAbove(name, target, options) {
      if (stack.canNavigate(entry)) stack.push(routeTo(target, options), stack.above(name))
    },
    pop(result) {
      if (stack.canNavigate(entry)) stack.pop(result)
    },
    popUntil(name) {
      if (stack.canNavigate(entry)) stack.popUntil(name)
    },
    back() {
      if (stack.canNavigate(entry)) stack.back()
    },
    show: <Result>(route: Route) =>
      stack.canNavigate(entry) && (!entry || entry === stack.topLayer || stack.top === entry)
        ? (stack.push({ skin: entry?.route.skin, ...route }) as Promise<Result>)
        : never,
    get outer() {
      return stack.parent && navigationOf(stack.parent.stack, stack.parent.entry)
    },
  }
}

/** Returns the page that the component belongs to, and that page's stack. */
export function usePage() {
  const page = useContext(PageContext)
  if (!page) throw new Error('This component only works inside a page')
  return page
}

/** Returns the navigation of the page that the component belongs to. */
export function useNavigation(): Navigation {
  const { stack, entry } = usePage()
  return useMemo(() => navigationOf(stack, entry), [stack, entry])
}

/** Returns the `args` that the page was opened with. */
export function useRouteArgs<Args>() {
  return usePage().entry.route.args as Args | undefined
}

/** Returns whether the component's page is on top, with no other page or dialog above it. */
export function useOnTop(): ReadonlySignal<boolean> {
  const page = usePage()
  return useComputed(() => isOnTop(page.stack, page.entry))
}

const isOnTop = (stack: Stack, entry: Entry): boolean =>
  (entry === stack.topLayer || stack.openEntries.value.at(-1) === entry) &&
  (!stack.parent || isOnTop(stack.parent.stack, stack.parent.entry))
