/** The address of a web page; nothing for any other text, such as one that would run a script. */
export function webAddress(text = '') {
  const address = text.trim()
  return /^https?:\/\/./i.test(address) ? address : undefined
}
