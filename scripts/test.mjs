// `npm test`: all checks that a change has to pass, on any machine with Node.js.
import { readFileSync, rmSync } from 'node:fs'
import { findChromium, findFirefox, findWebKit, missing } from './browsers.mjs'
import { installPackages, run } from './packages.mjs'

const UNIT_REPORT = 'test-results/units.json'
const WALK_REPORT = 'test-results/walks.json'

installPackages()
if (!(await findChromium({ install: true }))) giveUp(missing)
const missingBrowsers = [
  !findFirefox({ install: true }) && 'Firefox',
  !findWebKit({ install: true }) && "Safari's engine",
].filter(Boolean)
const skippedNotice =
  missingBrowsers.length &&
  `End-to-end tests skipped: ${missingBrowsers.join(' and ')} can't be installed or controlled here.`
// In CI, nobody would notice this message at the end of the output, so a missing browser is a failure.
if (skippedNotice && process.env.CI) giveUp(`${skippedNotice} With CI set, that is a failure.`)
rmSync('test-results', { recursive: true, force: true })

const totals = { passed: 0, failed: 0, skipped: 0, flaky: 0 }

step('Types', 'npm run --silent types')
step('Lint', 'npx --no biome check .')
const reports = `--reporter=default --reporter=json --outputFile.json=${UNIT_REPORT}`
step('Unit tests', `npx --no vitest run ${reports}`, () => {
  const { testResults, ...report } = readReport(UNIT_REPORT)
  // A test file that failed before its first test counts as one failure.
  const failedToStart = testResults.filter(
    (file) => file.status === 'failed' && !file.assertionResults.length,
  )
  addToTotals(
    report.numPassedTests,
    report.numFailedTests + failedToStart.length,
    report.numPendingTests + report.numTodoTests,
  )
})
step('Build', 'npm run --silent build')
step('Older browsers', 'node scripts/olderBrowsers.mjs')
step('End-to-end tests in real browsers', 'npx --no playwright test', () => {
  const { stats, errors } = readReport(WALK_REPORT)
  addToTotals(stats.expected + stats.flaky, stats.unexpected + errors.length, stats.skipped)
  totals.flaky = stats.flaky
})
printTotals()

/** Runs a step. If it fails, exits without running the next ones. */
function step(title, command, countTests) {
  console.log(`\n=== ${title}\n`)
  const status = run(command)
  countTests?.()
  if (!status) return
  console.log(`\n=== ${title}: failed`)
  printTotals()
  process.exit(status)
}

function addToTotals(passed, failed, skipped) {
  totals.passed += passed
  totals.failed += failed
  totals.skipped += skipped
}

/** Reads a report. It is missing if the test runner crashed before its first test. */
function readReport(file) {
  try {
    return JSON.parse(readFileSync(file, 'utf8'))
  } catch {
    giveUp(`${file} is missing: no test of this step counts.`)
  }
}

function giveUp(reason) {
  console.error(reason)
  process.exit(1)
}

function printTotals() {
  if (skippedNotice) console.log(`\n${skippedNotice}`)
  if (totals.flaky)
    console.log(`\n${totals.flaky} passed only at the second attempt, listed above as "flaky".`)
  const skipped = totals.skipped ? `, ${totals.skipped} skipped` : ''
  console.log(`\n${totals.passed} passed, ${totals.failed} failed${skipped}`)
}
