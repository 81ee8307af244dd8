import { useNavigation } from '@/toolkit/pages/navigation'
import { AllPlansActivity } from './AllPlansActivity'
import { Benefits, ContinueButton, PremiumPage } from './PremiumPage'

export function SubscriptionActivity() {
  const navigation = useNavigation()
  return (
    <PremiumPage
      title="Start your journey"
      offer={
        <>
          <p class="pt-[calc(100dvh/14)] text-center text-white/60">3,650.00 for 1 Year</p>
          <p class="text-center font-bold">Equivalent to 304.16 / month</p>
          <ContinueButton class="mt-[calc(100dvh/26)]" />
          <button
            type="button"
            class="ink mx-auto mt-[calc(100dvh/26-12px)] block h-44 rounded-22 px-20 text-center"
            onClick={() => navigation.push(() => <AllPlansActivity />)}
          >
            View all Plans
          </button>
        </>
      }
    >
      <Benefits>
        {[
          'An original Meditation every day',
          '100+ guided meditations covering anxiety, focus, stress, gratitude and much more',
          'Entire library of Sleep Stories, with new stories added every week',
          'Exclusive music for sleep and relaxation',
          'Life-changing Calm Masterclasses taught by world-renowned experts',
          'Begin learning mindfulness, listen to relaxing music, and enjoy daily quotes',
          'Unlimited access to 500+ content',
        ]}
      </Benefits>
    </PremiumPage>
  )
}
