export const MenuBarsScreen = () => null
