/** Whether a text contains what the user has typed, ignoring case. */
export const holds = (text: string, typed: string) => text.toLowerCase().includes(typed.toLowerCase())
