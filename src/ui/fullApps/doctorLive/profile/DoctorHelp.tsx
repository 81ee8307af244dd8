import { type Target, useNavigation } from '@/toolkit/pages/navigation'
import ForwardIcon from '~icons/ic/round-arrow-forward-ios'
import { Line } from '../shared/DoctorDesignConfig'
import { DoctorContactUs } from './DoctorContactUs'
import { DoctorFAQ } from './DoctorFAQ'
import { DoctorTermCon } from './DoctorTermCon'
import { RisingList } from './RisingList'

const topics: readonly { name: string; page: Target }[] = [
  { name: 'FAQ', page: () => <DoctorFAQ /> },
  { name: 'Contact us', page: () => <DoctorContactUs /> },
  { name: 'Terms & Condition', page: () => <DoctorTermCon kind="term" /> },
  { name: 'Privacy Policy', page: () => <DoctorTermCon kind="privacy" /> },
]

export function DoctorHelp() {
  const navigation = useNavigation()
  return (
    <RisingList title="Help">
      {topics.map(({ name, page }) => (
        <div key={name}>
          <button
            type="button"
            class="ink -mx-8 flex h-60 w-[calc(100%+16px)] items-center justify-between rounded-8 px-8 text-16 font-semibold"
            onClick={() => navigation.push(page)}
          >
            {name}
            <ForwardIcon class="text-20 text-primary rtl:-scale-x-100" />
          </button>
          <Line class="" />
        </div>
      ))}
    </RisingList>
  )
}
