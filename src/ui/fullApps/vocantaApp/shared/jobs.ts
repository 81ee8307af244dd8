export interface Job {
  title: string
  /** The title on the cards of the home page, where it differs from `title`. */
  cardTitle?: string
  companyName: string
  salary: string
  location: string
  companyLogo: string
}

export const jobs: readonly Job[] = [
  {
    title: 'Product Designer',
    cardTitle: 'Product Desginer', // sic
    companyName: 'Google',
    salary: '160.00/year',
    location: 'California, USA',
    companyLogo: 'google.png',
  },
  {
    title: 'Android Developer',
    companyName: 'Facebook',
    salary: '180.00/year',
    location: 'Toranto, Canada', // sic
    companyLogo: 'facebook.jpg',
  },
  {
    title: 'Ionic Developer',
    companyName: 'Dribble', // sic
    salary: '200.00/year',
    location: 'London, UK',
    companyLogo: 'drible.jpg',
  },
]

/** The tags, which are the same for every job. */
export const jobTags: readonly string[] = ['Design', 'Full-Time', 'Junior']
