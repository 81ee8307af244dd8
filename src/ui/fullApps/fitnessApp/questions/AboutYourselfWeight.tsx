import { NumberPage } from './NumberPage'
import { UnitToggle } from './UnitToggle'

export function AboutYourselfWeight() {
  return (
    <NumberPage
      title="What is Your Weight?"
      substring={"weight in kg. Don't Worry\n you can always change it later."}
      label="Weight"
      next="yourselfheight"
      radius={22}
    >
      <UnitToggle units={['lbs', 'kg']} />
    </NumberPage>
  )
}
