import { expect, test } from 'vitest'
import { cast } from './cast.mjs'

test('no face and no picture is used in two apps', () => {
  const shared = [...cast()].filter(([, apps]) => apps.size > 1)
  expect(
    shared.map(([original, apps]) => `${original}: ${[...apps].join(', ')}`),
    'use another picture (`node tools/cast.mjs` lists those in use), or make a new one in the style of its set',
  ).toEqual([])
})

test('a set picture made from a photograph counts as that photograph', () => {
  expect(cast().get('placeholders/profile-picture-man-02.jpg')).toEqual(new Set(['doctorapp']))
})
