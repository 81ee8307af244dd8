export const FlappyBallScreen = () => null
