export const ButtonsScreen_2 = () => null
