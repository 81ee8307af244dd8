export const DialogsScreen = () => null
