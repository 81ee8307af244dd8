// `npm test`: all checks that a change has to pass, on any machine with Node.js.
import { readFileSync, rmSync } from 'node:fs'
import { findChromium, findFirefox, findWebKit, missing } from './browsers.mjs'
import { installPackages, run } from './packages.mjs'

const UNITS = 'test-results/units.json'
const WALKS = 'test-results/walks.json'

installPackages()
if (!(await findChromium({ install: true }))) giveUp(missing)
const lacking = [
  !findFirefox({ install: true }) && 'Firefox',
  !findWebKit({ install: true }) && "Safari's engine",
].filter(Boolean)
const leftOut = lacking.length && `Walks left out: ${lacking.join(' and ')} can't be had or driven here.`
// In CI, nobody would notice this message at the end of the output, so a missing browser is a failure.
if (leftOut && process.env.CI) giveUp(`${leftOut} With CI set, that is a failure.`)
rmSync('test-results', { recursive: true, force: true })

const tests = { passed: 0, failed: 0, skipped: 0 }

step('Types', 'npm run --silent types')
step('Lint', 'npx --no biome check .')
const reports = `--reporter=default --reporter=json --outputFile.json=${UNITS}`
step('Unit tests', `npx --no vitest run ${reports}`, () => {
  const { testResults, ...report } = read(UNITS)
  // A test file that failed before its first test counts as one failure.
  const unstarted = testResults.filter((file) => file.status === 'failed' && !file.assertionResults.length)
  count(
    report.numPassedTests,
    report.numFailedTests + unstarted.length,
    report.numPendingTests + report.numTodoTests,
  )
})
step('Build', 'npm run --silent build')
step('Older browsers', 'node scripts/olderBrowsers.mjs')
step('Walks in real browsers', 'npx --no playwright test', () => {
  const { stats, errors } = read(WALKS)
  count(stats.expected + stats.flaky, stats.unexpected + errors.length, stats.skipped)
})
tell()

/** Runs a step. The first one that fails ends the run. */
function step(title, command, countTests) {
  console.log(`\n=== ${title}\n`)
  const status = run(command)
  countTests?.()
  if (!status) return
  console.log(`\n=== ${title}: failed`)
  tell()
  process.exit(status)
}

function count(passed, failed, skipped) {
  tests.passed += passed
  tests.failed += failed
  tests.skipped += skipped
}

/** Reads a report. It is missing if the test runner crashed before its first test. */
function read(report) {
  try {
    return JSON.parse(readFileSync(report, 'utf8'))
  } catch {
    giveUp(`${report} is missing: no test of this step counts.`)
  }
}

function giveUp(reason) {
  console.error(reason)
  process.exit(1)
}

function tell() {
  if (leftOut) console.log(`\n${leftOut}`)
  const skipped = tests.skipped ? `, ${tests.skipped} skipped` : ''
  console.log(`\n${tests.passed} passed, ${tests.failed} failed${skipped}`)
}
