import { type FullApp, fullApps, games, type MenuEntry, snippets } from './catalogue'

/** Demos for tests that work with any demo. They are taken from the catalogue, so that any demo can be removed. */
export const [anyApp, anotherApp] = fullApps as readonly [FullApp, FullApp]
export const lastApp = fullApps.at(-1) as FullApp
export const [anyGame, anotherGame] = games as readonly [MenuEntry, MenuEntry]
export const [anySnippet] = snippets as readonly [MenuEntry]
