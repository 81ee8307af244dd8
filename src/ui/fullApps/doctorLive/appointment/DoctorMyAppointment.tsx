import { useSignal } from '@preact/signals'
import { Screen } from '@/toolkit/controls/Screen'
import { Entrance } from '@/toolkit/motion/Entrance'
import { useNavigation } from '@/toolkit/pages/navigation'
import AddIcon from '~icons/ic/outline-add-circle-outline'
import { ActionSquare, Choice, TabAppBar } from '../shared/DoctorDesignConfig'
import { RowsEntrance, useTurn } from '../shared/motion'
import { searchOperation } from '../shared/search'
import { Highlighted, SearchRow } from '../shared/searchViews'
import { AppointmentCard } from './AppointmentCard'
import { past, upcoming } from './appointments'
import { MyAppointmentDetail } from './MyAppointmentDetail'

/** The appointments tab. */
export function DoctorMyAppointment() {
  const navigation = useNavigation()
  const isUpcoming = useSignal(true)
  const searchText = useSignal('')
  const turn = useTurn(1300)
  const show = (showsUpcoming: boolean) => () => {
    isUpcoming.value = showsUpcoming
    turn.forward(0)
  }
  return (
    <Screen
      appBar={
        <TabAppBar
          icon="calender_active.svg"
          title="My Appointment"
          actions={
            <ActionSquare label="Add">
              <AddIcon />
            </ActionSquare>
          }
        />
      }
    >
      <div class="flex size-full flex-col px-[6vw] pt-[2dvh]">
        <div class="sideways:grid sideways:grid-cols-2 sideways:gap-16">
          <Entrance delay={100} class="flex justify-between sideways:gap-10">
            <Choice class={choiceClass} chosen={isUpcoming.value} onTap={show(true)}>
              Upcoming
            </Choice>
            <Choice class={choiceClass} chosen={!isUpcoming.value} onTap={show(false)}>
              Past
            </Choice>
          </Entrance>
          <Entrance delay={200} class="mt-[2dvh] sideways:mt-0">
            <SearchRow searchText={searchText} />
          </Entrance>
        </div>
        <div class="scroll-y -mx-[6vw] mt-8 min-h-0 grow px-[6vw] pb-20">
          {(isUpcoming.value ? upcoming : past).map(({ heading, appointments }, index) => (
            <RowsEntrance key={index} delay={300 + 100 * index}>
              <h2 class="mt-[2dvh] ps-8 font-semibold text-secondary">{heading}</h2>
              {searchOperation(appointments, searchText.value).map((appointment, row) => (
                <AppointmentCard
                  key={row}
                  appointment={appointment}
                  name={<Highlighted text={appointment.name} searchText={searchText.value} />}
                  turn={turn}
                  onTap={() =>
                    navigation.push(() => <MyAppointmentDetail appointment={appointment} day={heading} />)
                  }
                />
              ))}
            </RowsEntrance>
          ))}
        </div>
      </div>
    </Screen>
  )
}

const choiceClass = 'h-[max(5.5dvh,44px)] w-[42vw]'
