/** Hides the first six characters, or as many as there are. */
export const maskedNumber = (phoneNumber: string) =>
  '*'.repeat(Math.min(6, phoneNumber.length)) + phoneNumber.slice(6)
