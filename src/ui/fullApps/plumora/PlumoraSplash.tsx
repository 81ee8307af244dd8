export const PlumoraSplash = () => null
