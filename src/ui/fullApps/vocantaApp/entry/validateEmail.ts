const label = '[a-zA-Z0-9](?:[a-zA-Z0-9-]{0,253}[a-zA-Z0-9])?'
const email = new RegExp(`^[a-zA-Z0-9.!#$%&'*+/=?^_\`{|}~-]+@${label}(?:\\.${label})*$`)

/** Returns an error message if `value` isn't a valid email address. Its domain doesn't need a dot. */
export const validateEmail = (value: string) =>
  email.test(value) ? undefined : 'Enter a valid email address'
