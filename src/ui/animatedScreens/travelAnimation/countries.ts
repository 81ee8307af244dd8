export interface PlaceDetails {
  name: string
  description: string
  videoPath: string
  /** A picture of the same view as in the clip, shown until the clip has loaded. */
  imagePath: string
  location: string
  rating: string
  price: string
  duration: string
  temperature: string
  distance: string
}

interface Country {
  name: string
  places: readonly [PlaceDetails, ...PlaceDetails[]]
}

const folder = 'assets/images/animatedScreens/travelAnimation'
const cliffs = { videoPath: `${folder}/01.mp4`, imagePath: `${folder}/01.jpg` }
const deer = { videoPath: `${folder}/04.mp4`, imagePath: `${folder}/04.jpg` }

const shared = {
  description:
    'In publishing and graphic design, Lorem ipsum is a placeholder text commonly used to demonstrate the visual form of a document or a typeface without relying on meaningful content. Lorem ipsum may be used as a placeholder before final copy is available.',
  location: 'Borivali, Mumbai',
  rating: '4.9',
  price: '$250',
  duration: '5 hrs',
  temperature: '21 C',
  distance: '250 KM',
}

export const countries: readonly [Country, ...Country[]] = [
  {
    name: 'India',
    places: [
      { name: 'Mumbai Park', ...cliffs, ...shared },
      { name: 'Delhi Park', ...deer, ...shared },
      { name: 'Bhuj Park', ...cliffs, ...shared },
    ],
  },
  {
    name: 'New Zealand',
    places: [
      { name: 'Auckland Zoo', ...deer, ...shared },
      { name: 'Wellington Zoo', ...cliffs, ...shared },
    ],
  },
]
