// Says at once which Node.js is needed: the other scripts hold words that an older one can't read.
const { engines } = require('../package.json')

const oldest = engines.node.replace('>=', '')
if (process.versions.node.localeCompare(oldest, 'en', { numeric: true }) < 0) {
  console.error(
    `This is Node.js ${process.versions.node}. The app needs ${oldest} or newer: https://nodejs.org/`,
  )
  process.exit(1)
}
