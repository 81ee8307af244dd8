/** Returns the URL of a web page, or undefined for any other text, such as a `javascript:` URL. */
export function webAddress(text = '') {
  const address = text.trim()
  return /^https?:\/\/./i.test(address) ? address : undefined
}
