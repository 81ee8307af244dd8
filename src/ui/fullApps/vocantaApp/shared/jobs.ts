export interface Job {
  title: string
  /** On the home's cards, where it reads otherwise. */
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

/** Every job has all of them. */
export const jobTags: readonly string[] = ['Design', 'Full-Time', 'Junior']
