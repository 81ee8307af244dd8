/** The sample user, shown in the greeting and in the profile. */
export const firstName = 'Amara'
export const fullName = `${firstName} Holt`
export const email = 'amara.holt@example.com'
