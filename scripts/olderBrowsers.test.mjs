import { expect, test } from 'vitest'
import { unknownCalls, unknownStyles } from './olderBrowsers.mjs'

test.each([
  ['a method, whatever it is called on', 'list[0].checkVisibility()', ['.checkVisibility']],
  ['a function of a known object', 'if (URL.canParse(a)) b()', ['URL.canParse']],
  [
    'a new object',
    'new Intl.DurationFormat("en"); new VideoDecoder({})',
    ['Intl.DurationFormat', 'new VideoDecoder'],
  ],
  [
    'only what is called in vain',
    'a.checkVisibility?.(); if (b.moveBefore) b.moveBefore(c); a.closest("b")',
    [],
  ],
  ['nothing that the app has itself', 'class Tree { difference() {} }; new Tree().difference()', []],
])('names %s', (_, script, names) => {
  expect(unknownCalls([script]).map((line) => line.replace(/ is unknown.*/, ''))).toEqual(names)
})

test('names styles that an older browser would pass over', () => {
  const sheet = `@scope (.a){b{color:red}}.a:state(on){anchor-name:--b;width:calc-size(auto,size);height:2px}
    .b{background:url("x;y{interpolate-size:z}");user-select:none}`
  expect(unknownStyles([sheet]).map((line) => line.replace(/ is unknown.*/, ''))).toEqual([
    '@scope',
    ':state',
    'anchor-name',
    'calc-size()',
  ])
})
