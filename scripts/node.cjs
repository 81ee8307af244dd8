// Exits with a message if Node.js is too old. Loaded first, since such a version can't parse the other scripts.
const { engines } = require('../package.json')

const oldest = engines.node.replace('>=', '')
if (process.versions.node.localeCompare(oldest, 'en', { numeric: true }) < 0) {
  console.error(
    `This is Node.js ${process.versions.node}. The app needs ${oldest} or newer: https://nodejs.org/`,
  )
  process.exit(1)
}
