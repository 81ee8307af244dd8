export const languagelist = [
  { id: 1, name: 'Gujarati' },
  { id: 2, name: 'English' },
  { id: 3, name: 'Hindi' },
] as const
