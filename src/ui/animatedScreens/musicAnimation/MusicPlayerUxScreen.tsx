export const MusicPlayerUxScreen = () => null
