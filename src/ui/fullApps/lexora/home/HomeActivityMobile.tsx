import { useSignal } from '@preact/signals'
import { Screen } from '@/toolkit/controls/Screen'
import { TabFrame } from '@/toolkit/controls/TabFrame'
import { useBackTo } from '@/toolkit/pages/BackGuard'
import { usePortraitLock } from '@/toolkit/pages/portraitLock'
import { CourseMobile } from '../courses/CourseMobile'
import { LessonActivityMobile } from '../lessons/LessonActivityMobile'
import { NotificationsMobile } from '../notifications/NotificationsMobile'
import { ProfileMobile } from '../profile/ProfileMobile'
import { BottomBarItem } from './BottomBarItem'
import { HomeMobile } from './HomeMobile'

/**
 * The main page with its five tabs. On all tabs but the first, going back replaces this page with a new
 * `HomeActivityMobile`, which shows the first tab.
 */
export function HomeActivityMobile() {
  usePortraitLock()
  const selectedIndex = useSignal(0)
  const goHome = useBackTo(() => <HomeActivityMobile />, selectedIndex.value !== 0)
  return (
    <Screen behindBars bottomBar={<BottomBarItem selectedIndex={selectedIndex} />}>
      <TabFrame
        class="edge-to-edge"
        chosen={selectedIndex}
        back="out"
        pages={[
          () => <HomeMobile />,
          () => <LessonActivityMobile onBack={goHome} />,
          () => <CourseMobile onBack={goHome} />,
          () => <NotificationsMobile onBack={goHome} />,
          () => <ProfileMobile onBack={goHome} />,
        ]}
      />
    </Screen>
  )
}
