export const SignInFormScreen = () => null
