/** Returns the URL of a web page, or undefined for any other text, such as a `javascript:` URL. */
export function webUrl(text = '') {
  const url = text.trim()
  return /^https?:\/\/./i.test(url) ? url : undefined
}
