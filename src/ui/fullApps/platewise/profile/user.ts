/** Whose phone this is. */
export const user = { name: 'Corwin', email: 'corwin@platewise.example' }
