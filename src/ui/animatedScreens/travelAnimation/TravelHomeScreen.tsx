export const TravelHomeScreen = () => null
