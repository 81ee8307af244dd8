import { expect, test } from 'vitest'
import { cast } from './cast.mjs'

test('no face and no picture plays a part in two apps', () => {
  const shared = [...cast()].filter(([, apps]) => apps.size > 1)
  expect(
    shared.map(([original, apps]) => `${original}: ${[...apps].join(', ')}`),
    'take another one (`node tools/cast.mjs` tells who is taken), or make one in the way of its set',
  ).toEqual([])
})

test('a set picture made from a photograph counts as that photograph', () => {
  expect(cast().get('placeholders/profile-picture-man-02.jpg')).toEqual(new Set(['doctorapp']))
})
