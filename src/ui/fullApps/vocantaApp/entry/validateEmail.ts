const label = '[a-zA-Z0-9](?:[a-zA-Z0-9-]{0,253}[a-zA-Z0-9])?'
const email = new RegExp(`^[a-zA-Z0-9.!#$%&'*+/=?^_\`{|}~-]+@${label}(?:\\.${label})*$`)

/** What is wrong with an address, if anything; a domain needs no dot. */
export const validateEmail = (value: string) =>
  email.test(value) ? undefined : 'Enter a valid email address'
