/** The two colours of a colour theme. */
export interface ColorTheme {
  readonly primary: string
  readonly primaryContainer: string
}

/** The first is the default. */
export const colorThemes: readonly ColorTheme[] = [
  { primary: '#746dbd', primaryContainer: '#8288e7' },
  { primary: '#00bdd5', primaryContainer: '#00e0d3' },
  { primary: '#ffcba6', primaryContainer: '#ffcba6' },
  { primary: '#f7699b', primaryContainer: '#ff747a' },
  { primary: '#43a8a7', primaryContainer: '#67dca0' },
  { primary: '#3f95ac', primaryContainer: '#749af4' },
]
