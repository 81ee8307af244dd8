export const ButtonsScreen_1 = () => null
