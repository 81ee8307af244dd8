const OPENABLE = ['http:', 'https:', 'mailto:', 'tel:']

/** Whether the device has something that opens the address; other kinds than pages, mails and calls are refused. */
export function canOpenLink(address: string) {
  const link = document.createElement('a')
  link.href = address
  return OPENABLE.includes(link.protocol)
}

export function openLink(address: string) {
  if (!canOpenLink(address)) return
  // The phone takes a call over; Firefox would leave an empty tab behind.
  if (address.startsWith('tel:')) location.href = address
  else open(address, '_blank', 'noopener')
}
