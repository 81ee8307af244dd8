const OPENABLE = ['http:', 'https:', 'mailto:', 'tel:']

/** Whether `openLink` opens this URL. Only web pages, e-mail addresses and phone numbers are allowed. */
export function canOpenLink(address: string) {
  const link = document.createElement('a')
  link.href = address
  return OPENABLE.includes(link.protocol)
}

export function openLink(address: string) {
  if (!canOpenLink(address)) return
  // A `tel:` link opens the phone's own app. With `open()`, Firefox would leave an empty tab behind.
  if (address.startsWith('tel:')) location.href = address
  else open(address, '_blank', 'noopener')
}
