export const BottomNavsScreen = () => null
