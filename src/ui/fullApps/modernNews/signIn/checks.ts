import { text } from '../language/texts'

const address =
  /[a-z0-9!#$%&'*+/=?^_`{|}~-]+(?:\.[a-z0-9!#$%&'*+/=?^_`{|}~-]+)*@(?:[a-z0-9](?:[a-z0-9-]*[a-z0-9])?\.)+[a-z0-9](?:[a-z0-9-]*[a-z0-9])?/

/** Returns an error message, or `undefined` if the text contains an e-mail address. */
export function emailValidation(value: string) {
  if (!value) return text('email_required')
  return address.test(value) ? undefined : text('email_valid')
}

export function passValidation(value: string) {
  if (!value) return text('pwd_required')
  return value.length < 6 ? text('pwd_length') : undefined
}
