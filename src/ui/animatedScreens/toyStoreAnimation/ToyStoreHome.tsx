export const ToyStoreHome = () => null
