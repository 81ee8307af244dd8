const OPENABLE = ['http:', 'https:', 'mailto:', 'tel:']

/** Whether the device has something that opens the address; other kinds than pages, mails and calls are refused. */
export function canOpenLink(address: string) {
  return URL.canParse(address, location.href) && OPENABLE.includes(new URL(address, location.href).protocol)
}

export function openLink(address: string) {
  if (canOpenLink(address)) open(address, '_blank', 'noopener')
}
