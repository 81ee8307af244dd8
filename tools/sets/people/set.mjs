import fs from 'node:fs'

/** The names of all people in folk.py. */
const names = [
  ...fs.readFileSync(`${import.meta.dirname}/folk.py`, 'utf8').matchAll(/^ +'([\w-]+)': ?dict/gm),
]

export default {
  all: { grain: 0.0094 },
  pictures: Object.fromEntries(names.map(([, name]) => [name, { scene: ['people', name] }])),
}
