import { NumberPage } from './NumberPage'

export const AboutYourselfAge = () => (
  <NumberPage
    title="How Old Are You?"
    substring={'Age in Years. This Will help  us to presonalize \n on exercise program plan that suits you.'}
    label="Age"
    next="yourselfweight"
  />
)
