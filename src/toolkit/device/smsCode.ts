/**
 * Hands over the one-time code of the next text message, where the browser can read it. The function that it returns ends
 * that.
 */
export function listenForSmsCode(onCode: (code: string) => void) {
  const listening = new AbortController()
  if ('OTPCredential' in window) {
    const options = { otp: { transport: ['sms'] }, signal: listening.signal } as CredentialRequestOptions
    navigator.credentials.get(options).then(
      (message) => message && onCode((message as Credential & { code: string }).code),
      () => {}, // No message, or the page was left: the code can still be typed.
    )
  }
  return () => listening.abort()
}
