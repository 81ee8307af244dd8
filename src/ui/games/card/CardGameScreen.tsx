export const CardGameScreen = () => null
