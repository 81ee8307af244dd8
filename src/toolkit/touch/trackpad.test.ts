import { expect, test } from 'vitest'
import { readSwipe } from './trackpad'

test('a trackpad swipe reports its direction once, however long its events go on', () => {
  let timeStamp = 0
  const swipe = (deltaX: number, deltaY: number, { pause = 16, times = 30 } = {}) => {
    timeStamp += pause
    const directions = Array.from({ length: times }, () => {
      timeStamp += 16
      return readSwipe({ deltaX, deltaY, timeStamp })
    })
    return directions.filter(Boolean)
  }
  expect(swipe(12, 3)).toEqual([1])
  expect(swipe(4, 0, { pause: 200 }), 'the same swipe goes on').toEqual([])
  expect(swipe(-12, 3), 'the fingers turn back').toEqual([-1])
  expect(swipe(-12, 3, { pause: 300 }), 'a new swipe').toEqual([-1])
  expect(swipe(3, 12, { pause: 300 }), 'vertical scrolling').toEqual([])
  expect(swipe(9, 0, { pause: 300, times: 2 }), 'too short for a swipe').toEqual([])
  expect(swipe(3, 12)).toEqual([])
  expect(swipe(12, 0), 'a swipe right after scrolling').toEqual([1])
})
