import { readdirSync, readFileSync } from 'node:fs'
import { basename, join } from 'node:path'
import { test } from '@/toolkit/testing/phone'
import { fullApps } from '@/ui/screens/home/catalogue'
import { nameOf } from './nameOf'

/** Returns the names of a demo's pages that take no props, not even optional ones. `phone.begin` can open them. */
function pagesOf(demo: string) {
  const folder = join('src/ui/fullApps', demo)
  const names = readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter((file) => /^[A-Z]\w*\.tsx$/.test(basename(file)))
    .filter((file) =>
      readFileSync(join(folder, file), 'utf8').includes(`export function ${basename(file, '.tsx')}()`),
    )
    .map((file) => basename(file, '.tsx'))
  return new Set(names)
}

for (const { appTitle, route } of fullApps)
  test(`every page of the ${appTitle} that takes no props opens`, async ({ phone }) => {
    test.slow() // Opens up to 40 pages.
    for (const name of pagesOf(nameOf(route)))
      await test.step(name, async () => {
        // Leave first: a new URL that differs only in its hash wouldn't load the page again.
        await phone.page.goto('about:blank')
        await phone.begin(route, name)
        await phone.wait(300)
        await phone.runChecks()
      })
  })
