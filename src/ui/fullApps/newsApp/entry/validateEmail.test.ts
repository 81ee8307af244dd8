import { expect, test } from 'vitest'
import { validateEmail } from './validateEmail'

test.each([
  'robin@worldnews.example',
  'mira.söder@mail.worldnews.example',
  '"mira @ home"@worldnews.example',
  'robin@[999.1.1.1]',
])('%s is valid', (address) => expect(validateEmail(address)).toBeUndefined())

test.each([
  '',
  ' robin@worldnews.example',
  'robin@worldnews.example ',
  'robin..lee@worldnews.example',
  '.robin@worldnews.example',
  'robin@worldnews',
  'robin@worldnews.e',
  'robin@worldnews.c0m',
  'robin@[1.1.1]',
])('"%s" is not valid', (address) => expect(validateEmail(address)).toBe('Enter Valid Email Address'))
