import { expect, test } from '@playwright/test'

test("the built app brings the licences of others' work along", async ({ request }) => {
  const licenses = await (await request.get('LICENSES.txt')).text()
  const notices = [
    'SIL OPEN FONT LICENSE',
    'Material Icons',
    'flag-icons',
    'preact',
    '@sqlite.org/sqlite-wasm', // only in a worker
    'earcut', // only inside the map's package
  ]
  expect(notices.filter((notice) => !licenses.includes(notice))).toEqual([])
})
