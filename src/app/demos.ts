import type { ComponentType } from 'preact'

/** A demo's entry view, fetched when it is first opened. */
export interface Demo {
  load: () => Promise<ComponentType>
  /** The class that carries its colours. */
  skin?: string
}

/** Every demo by the name that opens it: the one place that knows them all. */
export const demos: Record<string, Demo> = {}
