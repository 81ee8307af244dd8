export const propertyTypes = [
  { imageUrl: 'cat.home.svg', title: 'Home' },
  { imageUrl: 'cat.apartment.svg', title: 'Apartment' },
  { imageUrl: 'cat.commercial.svg', title: 'Commercial' },
]
