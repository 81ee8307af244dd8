import { expect, test } from 'vitest'
import { fakeClock } from '@/toolkit/testing/clock'
import { closesOnRelease } from './edgeSwipe'
import { navigationOf } from './navigation'
import { type Route, Stack } from './stack'

const pass = fakeClock()
const page = (name: string, options: Partial<Route> = {}): Route => ({ name, page: () => null, ...options })
const endTransitions = () => pass(500)

function createStack(...names: string[]) {
  const stack = new Stack(
    (name) => page(name),
    ['/', ...names].map((name) => page(name)),
    undefined,
    '/',
  )
  const openNames = () => stack.openEntries.value.map((entry) => entry.route.name)
  return {
    stack,
    names: openNames,
    on: (name: string) =>
      navigationOf(
        stack,
        stack.openEntries.value.find((entry) => entry.route.name === name),
      ),
  }
}

test('a second tap neither opens a page twice nor closes two pages', async () => {
  const { names, on } = createStack('shop')
  const shop = on('shop')
  shop.push('cake')
  shop.push('cake')
  expect(names()).toEqual(['/', 'shop', 'cake'])
  const cake = on('cake')
  cake.pop()
  cake.pop()
  expect(names()).toEqual(['/', 'shop'])
})

test('a page that is covered or closed can no longer open or close pages', async () => {
  const { names, on } = createStack('splash')
  const splash = on('splash')
  splash.push('other')
  await endTransitions()
  splash.replace('home')
  expect(names()).toEqual(['/', 'splash', 'other'])
  on('other').pop()
  splash.pop()
  splash.push('home')
  expect(names()).toEqual(['/'])
})

test('a page without a name takes over that of a page it replaces, except the name of the home page', () => {
  const { names, on } = createStack('shop', 'cake')
  on('cake').replaceAbove('/', () => null)
  expect(names()).toEqual(['/', 'shop'])
  on('shop').replace(() => null)
  expect(names()).toEqual(['/', 'shop'])
  on('shop').replaceAbove('nowhere', () => null)
  expect(names()).toEqual(['shop'])
})

test('a page has the colours that it is given, or else inherits those of the page that opened it', () => {
  const { stack, on } = createStack()
  on('/').push(() => null, { name: 'shop', skin: 'loomstead' })
  on('shop').push(() => null, { name: 'cake' })
  expect(stack.top?.route.skin).toBe('loomstead')
})

test('a dialog can open a page in its own place', () => {
  const { names, on } = createStack('shop')
  on('shop').show(page('question', { overlay: true }))
  on('question').replace('thanks')
  expect(names()).toEqual(['/', 'shop', 'thanks'])
})

test('going back while a dialog is closing does not close the page below', async () => {
  const { stack, names, on } = createStack('shop')
  on('shop').show(page('question', { overlay: true }))
  await endTransitions()
  on('question').pop()
  await stack.back()
  expect(names()).toEqual(['/', 'shop'])
  await endTransitions()
  await stack.back()
  expect(names()).toEqual(['/'])
})

test('push() resolves with the result of the page, or undefined if popUntil() has closed it', async () => {
  const { stack, names, on } = createStack()
  const answers: unknown[] = []
  on('/')
    .push('a')
    .then((answer) => answers.push(answer))
  on('a')
    .push('b')
    .then((answer) => answers.push(answer))
  await endTransitions()
  stack.pop('done')
  await endTransitions()
  on('a').push('c')
  on('c').popUntil('/')
  await endTransitions()
  expect(answers).toEqual(['done', undefined])
  expect(names()).toEqual(['/'])
  expect(stack.entries.value).toHaveLength(1)
})

test('popUntil() animates the dialog and the page below it, and removes covered pages at once', async () => {
  const { stack, on } = createStack('hotel', 'dates', 'payment')
  on('payment').show(page('thanks', { overlay: true }))
  await endTransitions()
  on('thanks').popUntil('hotel')
  const renderedNames = () => stack.entries.value.map((entry) => entry.route.name)
  expect(renderedNames()).toEqual(['/', 'hotel', 'payment', 'thanks'])
  await endTransitions()
  expect(renderedNames()).toEqual(['/', 'hotel'])
  on('hotel').show(page('sheet', { overlay: true }))
  on('sheet').show(page('question', { overlay: true }))
  await endTransitions()
  on('question').popUntil('hotel')
  expect(stack.entries.value.map((entry) => entry.closing.value)).toEqual([false, false, true, true])
})

test('replaced pages are removed once they are covered, or when the new page closes before that', async () => {
  const { stack, on } = createStack('a')
  on('a').replace('b')
  await endTransitions()
  expect(stack.entries.value).toHaveLength(2)
  on('b').replace('c')
  expect(stack.entries.value).toHaveLength(3)
  on('c').pop()
  await endTransitions()
  expect(stack.entries.value.map((entry) => entry.route.name)).toEqual(['/'])
})

test('replaceAbove() replaces the pages above the named one, or all pages if there is none', async () => {
  const { names, on } = createStack('a', 'b')
  on('b').replaceAbove('/', 'home')
  expect(names()).toEqual(['/', 'home'])
  on('home').replaceAbove('nowhere', '/')
  expect(names()).toEqual(['/'])
})

test('going back from the last page opens the home page, unless it is the home page itself', async () => {
  const { stack, names, on } = createStack('a')
  on('a').replaceAbove('nowhere', 'last')
  expect(stack.depth.value).toBe(1)
  await stack.back()
  expect(names()).toEqual(['/'])
  const home = stack.top
  await stack.back()
  expect(stack.top).toBe(home)
})

test('pop() on the last page opens the home page, or closes the nested application', async () => {
  const { stack, names, on } = createStack('a')
  on('a').replaceAbove('nowhere', 'last')
  on('last').pop()
  expect(names()).toEqual(['/'])
  const home = stack.top
  on('/').pop()
  expect(stack.top).toBe(home)
  on('/').push('news')
  await endTransitions()
  const entry = stack.top
  if (!entry) throw new Error('No page')
  const inner = new Stack((name) => page(name), [page('first')], { stack, entry })
  navigationOf(inner, inner.top).pop()
  expect(names()).toEqual(['/'])
  expect(inner.openEntries.value).toHaveLength(1)
})

test('guards are asked from the inside out, and the first refusal wins', async () => {
  const { stack, names } = createStack('a')
  const asked: string[] = []
  let allowed = false
  stack.top?.guards.add({ depth: 1, ask: () => asked.push('outer') > 0 })
  stack.top?.guards.add({
    depth: 2,
    ask: async () => {
      asked.push('inner')
      return allowed
    },
  })
  await stack.back()
  expect(asked).toEqual(['inner'])
  allowed = true
  await stack.back()
  expect(asked).toEqual(['inner', 'inner', 'outer'])
  expect(names()).toEqual(['/'])
})

test('back closes the pages of a nested application before the page that holds it', async () => {
  const { stack, names } = createStack('news')
  const entry = stack.top
  if (!entry) throw new Error('No page')
  const inner = new Stack((name) => page(name), [page('first'), page('second')], { stack, entry })
  const depths: number[] = []
  stack.depth.subscribe((depth) => depths.push(depth))
  entry.nestedStack.value = inner
  expect(depths, 'includes the pages of the nested application').toEqual([1, 2])
  await stack.back()
  expect(inner.openEntries.value).toHaveLength(1)
  expect(names()).toEqual(['/', 'news'])
  await stack.back()
  expect(names()).toEqual(['/'])
})

test.each([
  ['pulled past the middle', 250, 0, true],
  ['not far enough', 150, 0, false],
  ['a quick flick', 60, 1, true],
  ['flicked back from far out', 300, -1, false],
])('a swipe back, %s', (_, pulled, speed, closes) => {
  expect(closesOnRelease(pulled, speed, 412)).toBe(closes)
})
