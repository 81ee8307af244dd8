/** Whose app it is. */
export const firstName = 'Amara'
export const fullName = `${firstName} Holt`
export const email = 'amara.holt@example.com'
