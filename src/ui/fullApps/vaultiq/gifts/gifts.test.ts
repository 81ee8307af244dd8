import { expect, test } from 'vitest'
import { giftText, readGifts } from './gifts'

const answer = (sold: unknown, needed: unknown) =>
  JSON.stringify({
    user_sell_trade_amount: sold,
    next_gift: { title: 'Watch', min_sell_trade_amount: needed },
  })

test('the response of the shop contains the gift, the total and the progress to the next gift', () => {
  expect(readGifts(giftText)).toMatchObject({
    gift: { title: 'Computer Keyboard' },
    next_gift: { title: 'Watch' },
    total: '49942.72',
    percent: 0.4994272000002861,
  })
  expect(readGifts('{"user_sell_trade_amount":"0"}')).toMatchObject({ gift: undefined, next_gift: undefined })
})

test.each([
  [answer('50', '200'), 0.25],
  [answer('300', 200), 1],
  [answer('-5', '200'), 0],
  [answer('0', '0'), 1],
])('with the response %s, the progress is %d', (text, percent) =>
  expect(readGifts(text)?.percent).toBe(percent),
)

test.each(['', 'null', '{"gift":{}}', answer('much', '200'), answer('50', undefined)])(
  '"%s" is an invalid response',
  (text) => expect(readGifts(text)).toBeUndefined(),
)
