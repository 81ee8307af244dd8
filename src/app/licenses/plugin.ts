import { readdirSync, readFileSync } from 'node:fs'
import type { Plugin } from 'vite'

/** Dev dependencies whose files the build copies into the app. */
const COPIED_FROM = ['node_modules/flag-icons', 'node_modules/tailwindcss']

/** Writes `LICENSES.txt`: the licence notices of all third-party code, styles, icons and fonts in the app. */
export function licenses(): Plugin {
  return {
    name: 'licenses',
    apply: 'build',
    generateBundle() {
      const notices = [
        "Others' work in this app, and its licences. Pictures, clips and songs stand in CREDITS.md.",
        notice('Typefaces', read('src/ui/theme/fonts/LICENSE')),
        notice('Icons', read('src/app/licenses/icons.txt')),
        ...shippedPackages().map(packageNotice),
      ]
      this.emitFile({ type: 'asset', fileName: 'LICENSES.txt', source: `${notices.join('\n\n')}\n` })
    },
  }
}

/**
 * Returns the folders of all packages in the app. Reads the lock file, since the bundler reports neither the packages
 * that only a worker uses nor those that are built into the map's package.
 */
function shippedPackages() {
  const packages: Record<string, { dev?: true; devOptional?: true }> = JSON.parse(
    read('package-lock.json'),
  ).packages
  const needed = Object.entries(packages).filter(
    ([folder, { dev, devOptional }]) => folder && !dev && !devOptional,
  )
  return [...needed.map(([folder]) => folder), ...COPIED_FROM].sort()
}

function packageNotice(folder: string) {
  const { name, version, license } = JSON.parse(read(`${folder}/package.json`))
  const files = readdirSync(folder).filter((file) => /^(licen[cs]e|notice)/i.test(file))
  const text = files.length
    ? files.map((file) => read(`${folder}/${file}`)).join('\n\n')
    : read(`${folder}/README.md`).match(/^#+ licen[cs]e.*/ims)?.[0]
  if (!text) throw new Error(`${name} comes without a licence`)
  return notice(`${name} ${version}, ${license}`, text)
}

const notice = (title: string, text: string) => `${'='.repeat(80)}\n${title}\n\n${text}`

const read = (file: string) => readFileSync(file, 'utf8').trim()
