import { expect, test } from '@playwright/test'

test('the built app contains the licences of all third-party work', async ({ request }) => {
  const licenses = await (await request.get('LICENSES.txt')).text()
  const notices = [
    'SIL OPEN FONT LICENSE',
    'Material Icons',
    'flag-icons',
    '\npreact ',
    '@sqlite.org/sqlite-wasm', // easily missed, since only a worker uses it
    'earcut', // easily missed, since it is built into the map's package
  ]
  expect(notices.filter((notice) => !licenses.includes(notice))).toEqual([])
})
