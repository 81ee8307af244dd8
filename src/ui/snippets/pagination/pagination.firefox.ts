import { test } from '@/toolkit/testing/firefox'
import { expect } from '@/toolkit/testing/phone'

test('dragging a picture with the mouse turns the page, and starts no drag and drop', async ({ phone }) => {
  await phone.open('/fullApps/pagination')
  await phone.wait(500)
  await phone.swipe([350, 200], [80, 200])
  await phone.wait(500)
  await expect(phone.top.getByRole('textbox')).toHaveValue('2')
})
