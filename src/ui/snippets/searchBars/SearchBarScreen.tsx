export const SearchBarScreen = () => null
