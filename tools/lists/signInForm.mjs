// Small logos of the services that users can sign in with, on a white background.
const size = [100, 100]
const logo = (name, layer) => ({
  path: `remote/signInForm/${name}.webp`,
  size,
  layers: [{ svg: '<rect width="100" height="100" fill="#fff"/>' }, { at: [8, 8, 84, 84], ...layer }],
})

export default {
  files: [
    logo('google', { art: 'logos/google.svg' }),
    logo('apple', { from: 'brands/apple.svg', color: '#111318' }),
    logo('facebook', { from: 'brands/facebook.svg', color: '#0866FF' }),
  ],
}
