/** Returns an error message unless the value has 10 to 14 characters. They don't have to be digits. */
export function validateMobile(value: string) {
  const { length } = value.trim()
  return length >= 10 && length <= 14 ? undefined : 'Enter Valid Mobile Number.'
}

const EMAIL =
  /^(([^<>()[\]\\.,;:\s@"]+(\.[^<>()[\]\\.,;:\s@"]+)*)|(".+"))@((\[[0-9]{1,3}\.[0-9]{1,3}\.[0-9]{1,3}\.[0-9]{1,3}\])|(([a-zA-Z\-0-9]+\.)+[a-zA-Z]{2,}))$/

export const validateEmail = (value: string) => (EMAIL.test(value) ? undefined : 'Enter Valid Email Address')
