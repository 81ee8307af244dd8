/** Whether a text contains what the user has typed, ignoring case. */
export const matchesSearch = (text: string, typed: string) => text.toLowerCase().includes(typed.toLowerCase())
