import { useNavigation } from '@/toolkit/pages/navigation'
import { useStatusBar } from '@/toolkit/pages/statusBar'
import { CustomBox } from '../shared/CustomBox'
import { pageColor, pink } from '../shared/colors'
import { PageHead } from './PageHead'
import { PlayPage } from './PlayPage'
import { RisingCard } from './RisingCard'

const LEVELS = 10

export function LevelPage() {
  useStatusBar('dark', '--background')
  const navigation = useNavigation()
  return (
    <>
      <div class="absolute clock-ground z-1 bg-background/90" />
      <main class="scroll-y size-full pt-[calc(var(--top-inset)+10px)]">
        <PageHead title="Level" class="text-24" />
        <div class="mx-10 grid min-h-dvh grid-cols-3 content-start gap-20 pt-20 pb-[calc(10px+var(--bottom-inset))] min-[600px]:grid-cols-5">
          {Array.from({ length: LEVELS }, (_, index) => (
            <RisingCard key={index} delay={400 + 250 * index} duration={250}>
              <div class="flex aspect-square flex-col pt-20">
                <CustomBox
                  faceColor={pageColor}
                  edgeColor={pink.faceColor}
                  pressOffset={['2.5%', '5%']}
                  onPressed={() => navigation.push(() => <PlayPage />)}
                  class="min-h-0 grow rounded-20 border pe-5 pb-5"
                >
                  <span class="app-text text-26 text-black">{index + 1}</span>
                </CustomBox>
              </div>
            </RisingCard>
          ))}
        </div>
      </main>
    </>
  )
}
