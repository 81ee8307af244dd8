import { NumberPage } from './NumberPage'
import { UnitToggle } from './UnitToggle'

export function AboutYourselfHeight() {
  return (
    <NumberPage
      title="What is Your Height"
      substring={"Height in cm. Don't worry, you can always \n change it later."}
      label="Height"
      next="yourselfgoal"
      buttonClass="h-[13vw] max-h-72"
    >
      <UnitToggle units={['cm', 'ft']} />
    </NumberPage>
  )
}
