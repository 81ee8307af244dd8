export const SnackGameScreen = () => null
