/** Replaces the first six characters with asterisks, or all characters if there are fewer. */
export const maskedNumber = (phoneNumber: string) =>
  '*'.repeat(Math.min(6, phoneNumber.length)) + phoneNumber.slice(6)
