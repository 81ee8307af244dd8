export const ShoppingHomeScreen = () => null
