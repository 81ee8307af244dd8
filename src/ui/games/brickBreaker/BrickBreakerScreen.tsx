export const BrickBreakerScreen = () => null
