export const ReviewActivity = () => null
