export const PaginationScreen = () => null
