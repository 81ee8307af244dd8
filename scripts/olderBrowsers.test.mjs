import { expect, test } from 'vitest'
import { unknownCalls, unknownStyles } from './olderBrowsers.mjs'

test.each([
  ['a method of an unknown object', 'list[0].checkVisibility()', ['.checkVisibility']],
  ['a function of a known object', 'if (URL.canParse(a)) b()', ['URL.canParse']],
  [
    'a constructor',
    'new Intl.DurationFormat("en"); new VideoDecoder({})',
    ['Intl.DurationFormat', 'new VideoDecoder'],
  ],
  [
    'no method that is checked before the call',
    'a.checkVisibility?.(); if (b.moveBefore) b.moveBefore(c); a.closest("b")',
    [],
  ],
  ['no method that the app defines itself', 'class Tree { difference() {} }; new Tree().difference()', []],
])('reports %s', (_, script, names) => {
  expect(unknownCalls([script]).map((line) => line.replace(/ is unknown.*/, ''))).toEqual(names)
})

test('reports styles that an older browser would ignore', () => {
  const sheet = `@scope (.a){b{color:red}}.a:state(on){anchor-name:--b;width:calc-size(auto,size);height:2px}
    .b{background:url("x;y{interpolate-size:z}");user-select:none}`
  expect(unknownStyles([sheet]).map((line) => line.replace(/ is unknown.*/, ''))).toEqual([
    '@scope',
    ':state',
    'anchor-name',
    'calc-size()',
  ])
})
