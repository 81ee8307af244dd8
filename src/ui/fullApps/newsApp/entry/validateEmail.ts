/** `LOCAL` is the part before the @: runs of characters separated by single dots, or any text in quotes. */
const RUN = '[^<>()[\\]\\\\.,;:\\s@"]+'
const LOCAL = `(?:${RUN}(?:\\.${RUN})*|".+")`
const DOMAIN = '(?:\\[\\d{1,3}\\.\\d{1,3}\\.\\d{1,3}\\.\\d{1,3}\\]|(?:[a-zA-Z\\d-]+\\.)+[a-zA-Z]{2,})'
const EMAIL = new RegExp(`^${LOCAL}@${DOMAIN}$`)

export const validateEmail = (text: string) => (EMAIL.test(text) ? undefined : 'Enter Valid Email Address')
