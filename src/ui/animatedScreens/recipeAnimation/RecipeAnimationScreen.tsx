export const RecipeAnimationScreen = () => null
