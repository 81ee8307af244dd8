export const MovieCharactersScreen = () => null
