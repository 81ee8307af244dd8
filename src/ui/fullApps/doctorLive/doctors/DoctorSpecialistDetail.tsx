import { Screen } from '@/toolkit/controls/Screen'
import { AppBar } from '../shared/DoctorDesignConfig'
import { RowsEntrance } from '../shared/motion'
import { DoctorRow } from './DoctorRow'
import type { CommonModel } from './doctors'

/** The doctors of one speciality. */
export function DoctorSpecialistDetail({
  title,
  doctors,
}: {
  title: string
  doctors: readonly CommonModel[]
}) {
  return (
    <Screen appBar={<AppBar title={title} />}>
      <div class="scroll-y size-full px-[6vw] pb-20">
        <RowsEntrance delay={100}>
          {doctors.map((doctor, index) => (
            <DoctorRow key={index} doctor={doctor} />
          ))}
        </RowsEntrance>
      </div>
    </Screen>
  )
}
