/** Whether a text has what was typed in it, in small letters or capitals. */
export const holds = (text: string, typed: string) => text.toLowerCase().includes(typed.toLowerCase())
