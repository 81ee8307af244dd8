import { Screen } from '@/toolkit/controls/Screen'
import { Grid } from '../shared/Grid'
import { getAppBar } from '../shared/getAppBar'
import type { SingerModel } from '../shared/music'
import { SingerCell } from '../shared/SingerCell'

export function SingerList({ title, list }: { title: string; list: readonly SingerModel[] }) {
  console.log(`length is ${list.length}`)
  return (
    <Screen appBar={getAppBar(title)}>
      <div class="scroll-y size-full pb-(--bottom-inset)">
        <div class="mx-10 rounded-10 bg-white/70 p-15">
          <Grid insets={50}>
            {list.map((singer) => (
              <SingerCell key={singer.id} singer={singer} />
            ))}
          </Grid>
        </div>
      </div>
    </Screen>
  )
}
