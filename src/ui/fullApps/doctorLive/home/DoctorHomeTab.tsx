import type { Signal } from '@preact/signals'
import type { ComponentChildren } from 'preact'
import { IconButton } from '@/toolkit/controls/IconButton'
import type { AnimationControls } from '@/toolkit/motion/animation'
import { Entrance } from '@/toolkit/motion/Entrance'
import { useNavigation } from '@/toolkit/pages/navigation'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { DoctorFavoriteScreen } from '../doctors/DoctorFavoriteScreen'
import { DoctorSpecialistDetail } from '../doctors/DoctorSpecialistDetail'
import { DoctorSpecialistDocScreen } from '../doctors/DoctorSpecialistDocScreen'
import { DoctorTopDoctorDetail } from '../doctors/DoctorTopDoctorDetail'
import { alex, robin, sam } from '../doctors/doctors'
import { NearByCell } from '../doctors/NearByCell'
import { NearByDocScreen } from '../doctors/NearByDocScreen'
import { nearbyListHome } from '../doctors/nearbyDoctors'
import { homeSpecialities, type SpecialistModel } from '../doctors/specialities'
import { TopDoctorScreen } from '../doctors/TopDoctorScreen'
import { DoctorIcon } from '../shared/DoctorIcon'
import { SlideAnimation } from '../shared/motion'
import { searchOperation } from '../shared/search'
import { Highlighted, SearchField } from '../shared/searchViews'
import { DoctorNotificationScreen } from './DoctorNotificationScreen'

interface DoctorHomeTabProps {
  searchText: Signal<string>
  /** Slides in the specialities and the top doctors, but only the first time that the tab is shown. */
  rowsAnimation: AnimationControls
}

export function DoctorHomeTab({ searchText, rowsAnimation }: DoctorHomeTabProps) {
  const navigation = useNavigation()
  const slide = { slideDirection: 'fromRight', animationController: rowsAnimation } as const
  return (
    <div class="scroll-y h-[calc(100%-var(--top-inset))] mt-(--top-inset) pb-20">
      <LogoBar />
      <Entrance delay={100} class="mx-[6vw] mt-8">
        <SearchField searchText={searchText} />
      </Entrance>
      <Entrance delay={150}>
        <Heading onSeeAll={() => navigation.push(() => <DoctorSpecialistDocScreen />)}>
          Specialist Doctor
        </Heading>
      </Entrance>
      <Entrance delay={200}>
        <SlideAnimation {...slide}>
          <Specialities searchText={searchText.value} />
        </SlideAnimation>
      </Entrance>
      <Entrance delay={250}>
        <Heading onSeeAll={() => navigation.push(() => <TopDoctorScreen />)}>Top Doctor</Heading>
      </Entrance>
      <Entrance delay={350}>
        <SlideAnimation {...slide}>
          <TopDoctors />
        </SlideAnimation>
      </Entrance>
      <Entrance delay={400}>
        <Heading onSeeAll={() => navigation.push(() => <NearByDocScreen />)}>Nearby Doctor</Heading>
      </Entrance>
      <Entrance delay={350} class="mx-[6vw] grid columns-by-width gap-x-15 gap-y-20">
        {nearbyListHome.map((doctor) => (
          <NearByCell key={doctor.image} doctor={doctor} />
        ))}
      </Entrance>
    </div>
  )
}

function LogoBar() {
  useStatusBar('dark')
  const navigation = useNavigation()
  return (
    <header class="flex items-center ps-[6vw] pe-[calc(6vw-12px)] pt-8 text-primary">
      <img src="assets/images/fullApps/doctorapp/logo/home_logo.svg" alt="Dr. Live" class="me-auto h-40" />
      <IconButton label="Favorites" onTap={() => navigation.push(() => <DoctorFavoriteScreen />)}>
        <DoctorIcon name="heart.svg" class="size-26" />
      </IconButton>
      <IconButton label="Notifications" onTap={() => navigation.push(() => <DoctorNotificationScreen />)}>
        <DoctorIcon name="notification.svg" class="size-26" />
      </IconButton>
    </header>
  )
}

const Heading = ({ onSeeAll, children }: { onSeeAll: () => void; children: ComponentChildren }) => (
  <div class="mt-12 flex items-center justify-between ps-[6vw] pe-[calc(6vw-10px)]">
    <h2 class="text-16 font-semibold text-black">{children}</h2>
    <button type="button" class="ink rounded-8 px-10 py-12 font-semibold text-primary" onClick={onSeeAll}>
      See all
    </button>
  </div>
)

/** A row of specialities. It keeps its height if the search finds none. */
function Specialities({ searchText }: { searchText: string }) {
  const found = searchOperation(homeSpecialities, searchText)
  return (
    <div class="scroll-x flex h-[max(20dvh,148px)] gap-[2vw] px-[6vw]">
      {found.map((speciality) => (
        <SpecialityCard key={speciality.name} speciality={speciality} searchText={searchText} />
      ))}
    </div>
  )
}

function SpecialityCard({ speciality, searchText }: { speciality: SpecialistModel; searchText: string }) {
  const navigation = useNavigation()
  const { name, icon, doctorCount, color, doctors } = speciality
  const title = `${name.trim()} Specialist`
  return (
    <button
      type="button"
      class="ink toned flex w-[28vw] shrink-0 flex-col items-center justify-center rounded-10 text-white"
      style={`--tone:${color}`}
      onClick={() => navigation.push(() => <DoctorSpecialistDetail title={title} doctors={doctors} />)}
    >
      <DoctorIcon name={icon} class="mb-[1.5dvh] size-40" />
      <span class="font-semibold">
        <Highlighted text={name} searchText={searchText} />
      </span>
      <span>Specialist</span>
      <span class="mt-4 text-12">{doctorCount} Doctors</span>
    </button>
  )
}

interface TopDoctorModel {
  image: string
  name: string
  speciality: string
}

const topDoctors: readonly TopDoctorModel[] = [
  { ...robin, speciality: 'Cardio Specialist' },
  { ...alex, speciality: 'Dental Specialist' },
  { ...sam, speciality: 'Eye Specialist' },
]

function TopDoctors() {
  const navigation = useNavigation()
  return (
    <div class="scroll-x -mb-8 flex gap-[3vw] px-[6vw] pb-10">
      {topDoctors.map((doctor) => (
        <button
          key={doctor.image}
          type="button"
          class="ink flex h-[max(27dvh,190px)] w-[38vw] max-w-200 shrink-0 flex-col rounded-10 bg-white elevation-2"
          onClick={() =>
            navigation.push(() => <DoctorTopDoctorDetail {...doctor} rating="4.9(3841 reviews)" />)
          }
        >
          <img src={doctor.image} alt="" class="min-h-0 w-full grow object-cover" />
          <span class="w-full shrink-0 truncate px-10 pt-8 font-semibold text-black">{doctor.name}</span>
          <span class="w-full shrink-0 truncate px-10 pt-2 pb-10 text-12 text-black">
            {doctor.speciality}
          </span>
        </button>
      ))}
    </div>
  )
}
