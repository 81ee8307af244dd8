import { expect, test } from 'vitest'
import { giftResponse, parseGifts } from './gifts'

const response = (sold: unknown, needed: unknown) =>
  JSON.stringify({
    user_sell_trade_amount: sold,
    next_gift: { title: 'Watch', min_sell_trade_amount: needed },
  })

test("the shop's response contains the gift, the total and the progress to the next gift", () => {
  expect(parseGifts(giftResponse)).toMatchObject({
    gift: { title: 'Computer Keyboard' },
    next_gift: { title: 'Watch' },
    total: '49942.72',
    progress: 0.4994272000002861,
  })
  expect(parseGifts('{"user_sell_trade_amount":"0"}')).toMatchObject({
    gift: undefined,
    next_gift: undefined,
  })
})

test.each([
  [response('50', '200'), 0.25],
  [response('300', 200), 1],
  [response('-5', '200'), 0],
  [response('0', '0'), 1],
])('with the response %s, the progress is %d', (text, progress) =>
  expect(parseGifts(text)?.progress).toBe(progress),
)

test.each(['', 'null', '{"gift":{}}', response('much', '200'), response('50', undefined)])(
  '"%s" is an invalid response',
  (text) => expect(parseGifts(text)).toBeUndefined(),
)
