import { expect, test } from 'vitest'
import { cast, originals } from './cast.mjs'

test('no face and no picture is used in two apps', () => {
  const shared = [...cast()].filter(([, apps]) => apps.size > 1)
  expect(
    shared.map(([original, apps]) => `${original}: ${[...apps].join(', ')}`),
    'use another picture (`node tools/cast.mjs` lists those in use), or make a new one in the style of its set',
  ).toEqual([])
})

test('a set picture made from a photograph counts as that photograph', () => {
  expect(originals('sets/doctors/man-fade.webp')).toEqual(['placeholders/profile-picture-man-02.jpg'])
  const listed = [...cast().keys()]
  expect(listed.flatMap(originals)).toEqual(listed)
})
