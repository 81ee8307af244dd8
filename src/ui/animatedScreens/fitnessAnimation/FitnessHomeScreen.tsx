export const FitnessHomeScreen = () => null
