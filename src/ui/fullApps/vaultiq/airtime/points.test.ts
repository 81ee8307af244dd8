import { expect, test } from 'vitest'
import { nairaFor, pointsFor } from './points'

test.each([
  [nairaFor, '5', '250.0'],
  [nairaFor, '', '0.0'],
  [nairaFor, '1.2.', undefined],
  [pointsFor, '100', '2.0'],
  [pointsFor, '7.47', '0.1494'],
  [pointsFor, '135.15', '2.7030000000000003'],
  [pointsFor, '  ', '0.0'],
  [pointsFor, 'ten', undefined],
])('%o of "%s" is %s', (convert, text, other) => expect(convert(text)).toBe(other))
