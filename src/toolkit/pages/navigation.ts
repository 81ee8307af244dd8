import { type ReadonlySignal, useComputed } from '@preact/signals'
import { type ComponentChild, createContext } from 'preact'
import { useContext, useMemo } from 'preact/hooks'
import type { Entry, Route, Stack, Transition } from './stack'

export const PageContext = createContext<{ stack: Stack; entry: Entry } | undefined>(undefined)

/** A name of the route table, or a page built in place: `() => <CakeScreen cake={cake} />`. */
export type Target = string | (() => ComponentChild)

export interface PushOptions extends Transition {
  name?: string
  args?: unknown
  /** The class that carries the new page's colours, where they are not this page's own. */
  skin?: string
}

/**
 * Moves the user on, on behalf of one page. Once that page has closed, or another one covers it, nothing that it
 * still asks for happens: no second tap opens a page twice, and no late timer carries the user away.
 */
export interface Navigation {
  /** Tells the page's result, `undefined` if it was simply left. */
  push<Result = unknown>(target: Target, options?: PushOptions): Promise<Result | undefined>
  /** Fetches ahead what the page called `name` needs, such as when a finger comes down on what opens it. */
  prepare(name: string): void
  /** Puts the new page in place of this one. */
  replace(target: Target, options?: PushOptions): void
  /** Opens the page and removes every page above the one called `name`; all pages, if there is none. */
  pushAbove(name: string, target: Target, options?: PushOptions): void
  /** Closes the top page or dialog. */
  pop(result?: unknown): void
  popUntil(name: string): void
  /** As if the user had pressed back: guards are asked. */
  back(): void
  /** Shows a route as it is: the way in for dialogs, sheets and menus. One at a time: a second tap opens no second. */
  show<Result = unknown>(route: Route): Promise<Result | undefined>
  /** The navigation that the application around this one uses. */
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
      stack.mayAct(entry) ? (stack.push(routeTo(target, options)) as Promise<Result>) : never,
    prepare(name) {
      stack.routes(name)
    },
    replace(target, options) {
      const top = stack.top
      if (stack.mayAct(entry) && top) stack.push(routeTo(target, options), [top])
    },
    pushAbove(name, target, options) {
      if (stack.mayAct(entry)) stack.push(routeTo(target, options), stack.above(name))
    },
    pop(result) {
      if (stack.mayAct(entry)) stack.pop(result)
    },
    popUntil(name) {
      if (stack.mayAct(entry)) stack.popUntil(name)
    },
    back() {
      if (stack.mayAct(entry)) stack.back()
    },
    show: <Result>(route: Route) =>
      stack.mayAct(entry) && (!entry || entry === stack.layer || stack.top === entry)
        ? (stack.push({ skin: entry?.route.skin, ...route }) as Promise<Result>)
        : never,
    get outer() {
      return stack.holder && navigationOf(stack.holder.stack, stack.holder.entry)
    },
  }
}

/** The page that the component belongs to, and the stack that it lies on. */
export function usePage() {
  const page = useContext(PageContext)
  if (!page) throw new Error('This component only works inside a page')
  return page
}

/** The navigation of the page that the component belongs to. */
export function useNavigation(): Navigation {
  const { stack, entry } = usePage()
  return useMemo(() => navigationOf(stack, entry), [stack, entry])
}

/** What the page was opened with. */
export function useRouteArgs<Args>() {
  return usePage().entry.route.args as Args | undefined
}

/** Whether no other page or dialog lies over the component's own. */
export function useOnTop(): ReadonlySignal<boolean> {
  const page = usePage()
  return useComputed(() => isOnTop(page.stack, page.entry))
}

const isOnTop = (stack: Stack, entry: Entry): boolean =>
  (entry === stack.layer || stack.live.value.at(-1) === entry) &&
  (!stack.holder || isOnTop(stack.holder.stack, stack.holder.entry))
