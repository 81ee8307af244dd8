export const genres = ['Action', 'Drama', 'Adventure', 'Music', 'Comedy', 'Horror', 'Animated'] as const
