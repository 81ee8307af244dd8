/**
 * Calls `onCode` with the one-time code from the next text message, if the browser can read it. The returned function
 * stops listening for the message.
 */
export function listenForSmsCode(onCode: (code: string) => void) {
  const controller = new AbortController()
  if ('OTPCredential' in window) {
    const options = { otp: { transport: ['sms'] }, signal: controller.signal } as CredentialRequestOptions
    navigator.credentials.get(options).then(
      (message) => message && onCode((message as Credential & { code: string }).code),
      () => {}, // No message was received, or the page was closed. The user can still type the code.
    )
  }
  return () => controller.abort()
}
