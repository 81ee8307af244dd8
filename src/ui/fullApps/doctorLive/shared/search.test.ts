import { expect, test } from 'vitest'
import { highlightOccurrences, searchOperation } from './search'

test.each([
  ['Cardio Specialist', '', 'Cardio Specialist'],
  ['Cardio Specialist', 'xyz', 'Cardio Specialist'],
  ['Cardio Specialist', 'SPEC', 'Cardio [Spec]ialist'],
  ['Cardio Specialist', ' spec  card ', '[Card]io [Spec]ialist'],
  ['Brain Specialist', 'ali ist', 'Brain Speci[ali][st]'],
  ['Dental Specialist', 'dental dent', '[Dental] Specialist'],
  ['Eye Specialist', '   ', 'Eye Specialist'],
  ['Dr. Noor Lindqvist', '. (o', 'Dr[.] Noor Lindqvist'],
])('in "%s", a search for "%s" highlights %s', (text, query, marked) => {
  const pieces = highlightOccurrences(text, query)
  expect(pieces.map((piece) => (piece.found ? `[${piece.text}]` : piece.text)).join('')).toBe(marked)
})

test('a name is found only if it contains the whole query', () => {
  const names = ['Cardio ', 'Dental', 'Eye'].map((name) => ({ name }))
  const found = (query: string) => searchOperation(names, query).map(({ name }) => name)
  expect(found('')).toEqual(['Cardio ', 'Dental', 'Eye'])
  expect(found('E')).toEqual(['Dental', 'Eye'])
  expect(found(' ')).toEqual(['Cardio '])
  expect(found('den eye')).toEqual([])
})
