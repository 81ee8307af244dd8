export const PizzaHomeScreen = () => null
