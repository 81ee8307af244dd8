import { NumberPage } from './NumberPage'

export function AboutYourselfAge() {
  return (
    <NumberPage
      title="How Old Are You?"
      substring={
        'Age in Years. This Will help  us to presonalize \n on exercise program plan that suits you.' // sic
      }
      label="Age"
      next="yourselfweight"
    />
  )
}
