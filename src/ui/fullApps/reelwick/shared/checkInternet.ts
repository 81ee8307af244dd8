interface Connection {
  onLine: boolean
  connection?: { type?: string }
}

/** Whether the phone is online by mobile data or Wi-Fi. Many browsers don't tell the kind: then online is enough. */
export function checkInternet({ onLine, connection }: Connection = navigator) {
  return onLine && ['cellular', 'wifi', 'unknown'].includes(connection?.type ?? 'unknown')
}
