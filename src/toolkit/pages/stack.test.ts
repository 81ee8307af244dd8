import { expect, test } from 'vitest'
import { ownClock } from '@/toolkit/testing/clock'
import { closesWhenLetGo } from './edgePull'
import { navigationOf } from './navigation'
import { type Route, Stack } from './stack'

const pass = ownClock()
const page = (name: string, more: Partial<Route> = {}): Route => ({ name, page: () => null, ...more })
const slides = () => pass(500)

function opened(...names: string[]) {
  const stack = new Stack(
    (name) => page(name),
    ['/', ...names].map((name) => page(name)),
    undefined,
    '/',
  )
  const names_ = () => stack.live.value.map((entry) => entry.route.name)
  return {
    stack,
    names: names_,
    on: (name: string) =>
      navigationOf(
        stack,
        stack.live.value.find((entry) => entry.route.name === name),
      ),
  }
}

test('a second tap neither opens a page twice nor closes two', async () => {
  const { names, on } = opened('shop')
  const shop = on('shop')
  shop.push('cake')
  shop.push('cake')
  expect(names()).toEqual(['/', 'shop', 'cake'])
  const cake = on('cake')
  cake.pop()
  cake.pop()
  expect(names()).toEqual(['/', 'shop'])
})

test('what a page asks for late, closed or covered, does not happen', async () => {
  const { names, on } = opened('splash')
  const splash = on('splash')
  splash.push('other')
  await slides()
  splash.replace('home')
  expect(names()).toEqual(['/', 'splash', 'other'])
  on('other').pop()
  splash.pop()
  splash.push('home')
  expect(names()).toEqual(['/'])
})

test("a page that takes a named one's place keeps its name, but for the catalogue's", () => {
  const { names, on } = opened('shop', 'cake')
  on('cake').pushAbove('/', () => null)
  expect(names()).toEqual(['/', 'shop'])
  on('shop').replace(() => null)
  expect(names()).toEqual(['/', 'shop'])
  on('shop').pushAbove('nowhere', () => null)
  expect(names()).toEqual(['shop'])
})

test('pages wear the colours of the one that opened them, or those they are given', () => {
  const { stack, on } = opened()
  on('/').push(() => null, { name: 'shop', skin: 'loomstead' })
  on('shop').push(() => null, { name: 'cake' })
  expect(stack.top?.route.skin).toBe('loomstead')
})

test('a page may act under its own dialog, and a dialog gives way to a page', () => {
  const { names, on } = opened('shop')
  on('shop').show(page('question', { overlay: true }))
  on('question').replace('thanks')
  expect(names()).toEqual(['/', 'shop', 'thanks'])
})

test('back while a dialog leaves does not close the page below', async () => {
  const { stack, names, on } = opened('shop')
  on('shop').show(page('question', { overlay: true }))
  await slides()
  on('question').pop()
  await stack.back()
  expect(names()).toEqual(['/', 'shop'])
  await slides()
  await stack.back()
  expect(names()).toEqual(['/'])
})

test('results come back, also when a page is removed with others', async () => {
  const { stack, names, on } = opened()
  const answers: unknown[] = []
  on('/')
    .push('a')
    .then((answer) => answers.push(answer))
  on('a')
    .push('b')
    .then((answer) => answers.push(answer))
  await slides()
  stack.pop('done')
  await slides()
  on('a').push('c')
  on('c').popUntil('/')
  await slides()
  expect(answers).toEqual(['done', undefined])
  expect(names()).toEqual(['/'])
  expect(stack.entries.value).toHaveLength(1)
})

test('a dialog that leads back takes the page behind it along, not what nobody sees', async () => {
  const { stack, on } = opened('hotel', 'dates', 'payment')
  on('payment').show(page('thanks', { overlay: true }))
  await slides()
  on('thanks').popUntil('hotel')
  const moving = () => stack.entries.value.map((entry) => entry.route.name)
  expect(moving()).toEqual(['/', 'hotel', 'payment', 'thanks'])
  await slides()
  expect(moving()).toEqual(['/', 'hotel'])
})

test('replaced pages go once covered, also if the new one leaves before', async () => {
  const { stack, on } = opened('a')
  on('a').replace('b')
  await slides()
  expect(stack.entries.value).toHaveLength(2)
  on('b').replace('c')
  expect(stack.entries.value).toHaveLength(3)
  on('c').pop()
  await slides()
  expect(stack.entries.value.map((entry) => entry.route.name)).toEqual(['/'])
})

test('a page above a name removes what lay over it, all pages if there is none', async () => {
  const { names, on } = opened('a', 'b')
  on('b').pushAbove('/', 'home')
  expect(names()).toEqual(['/', 'home'])
  on('home').pushAbove('nowhere', '/')
  expect(names()).toEqual(['/'])
})

test('back on a last page that is not the catalogue starts a fresh catalogue', async () => {
  const { stack, names, on } = opened('a')
  on('a').pushAbove('nowhere', 'last')
  expect(stack.depth.value).toBe(1)
  expect(await stack.back()).toBe(true)
  expect(names()).toEqual(['/'])
  expect(await stack.back()).toBe(false)
})

test('closed by code, a last page leads home, and that of an application closes it', async () => {
  const { stack, names, on } = opened('a')
  on('a').pushAbove('nowhere', 'last')
  on('last').pop()
  expect(names()).toEqual(['/'])
  on('/').pop()
  expect(names()).toEqual(['/'])
  on('/').push('news')
  await slides()
  const entry = stack.top
  if (!entry) throw new Error('No page')
  const inner = new Stack((name) => page(name), [page('first')], { stack, entry })
  navigationOf(inner, inner.top).pop()
  expect(names()).toEqual(['/'])
  expect(inner.live.value).toHaveLength(1)
})

test('guards are asked from the inside out, and the first refusal wins', async () => {
  const { stack, names } = opened('a')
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
  const { stack, names } = opened('news')
  const entry = stack.top
  if (!entry) throw new Error('No page')
  const inner = new Stack((name) => page(name), [page('first'), page('second')], { stack, entry })
  const depths: number[] = []
  stack.depth.subscribe((depth) => depths.push(depth))
  entry.inner.value = inner
  expect(depths, 'the browser hears of the pages inside').toEqual([1, 2])
  await stack.back()
  expect(inner.live.value).toHaveLength(1)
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
  expect(closesWhenLetGo(pulled, speed, 412)).toBe(closes)
})
