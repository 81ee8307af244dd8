const ALLOWED_PROTOCOLS = ['http:', 'https:', 'mailto:', 'tel:']

/** Whether `openLink` opens this URL. Only web pages, e-mail addresses and phone numbers are allowed. */
export function canOpenLink(url: string) {
  const link = document.createElement('a')
  link.href = url
  return ALLOWED_PROTOCOLS.includes(link.protocol)
}

export function openLink(url: string) {
  if (!canOpenLink(url)) return
  // A `tel:` link opens the phone's own app. With `open()`, Firefox would leave an empty tab behind.
  if (url.startsWith('tel:')) location.href = url
  else open(url, '_blank', 'noopener')
}
