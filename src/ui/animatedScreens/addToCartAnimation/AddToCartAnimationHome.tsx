export const AddToCartAnimationHome = () => null
