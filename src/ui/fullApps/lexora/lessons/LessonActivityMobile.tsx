import { useNavigation } from '@/toolkit/pages/navigation'
import { DisplayCourseImage } from '../shared/pictures'
import { TabbedPages } from '../shared/TabbedPages'
import { GroupRow } from './GroupRow'
import { LessonsList } from './lessons'
import { SubLessonMobile } from './SubLessonMobile'
import { type Task, TaskList } from './tasks'

export function LessonActivityMobile({ onBack }: { onBack: () => void }) {
  return (
    <TabbedPages tabs={['LESSONS', 'TASK']} onBack={onBack}>
      {(page) => (
        <ul class="space-y-10 px-column-10 pt-10 pb-[calc(35px+var(--bar))]">
          {page ? TaskList.map((task, index) => <TaskRow key={index} task={task} />) : <Lessons />}
        </ul>
      )}
    </TabbedPages>
  )
}

function Lessons() {
  const navigation = useNavigation()
  return LessonsList.map((group, index) => (
    <GroupRow
      key={group.subject}
      group={group}
      class="p-10"
      onTap={() => navigation.push(() => <SubLessonMobile index={index} />)}
    />
  ))
}

const TaskRow = ({ task }: { task: Task }) => (
  <li class="card flex items-center gap-16 p-10 text-14/17 text-on-secondary">
    <DisplayCourseImage name={task.picture} class="h-70 w-50 shrink-0" />
    <span class="min-w-0 grow space-y-5">
      <span class="block text-16/20 text-on-background">{task.title}</span>
      <span class="block">{task.subject}</span>
    </span>
    <span class="shrink-0 space-y-5 text-end">
      <span class="block leading-20">{task.date}</span>
      <span class={`block ${task.status === 'Pending' ? 'text-[#c30014]' : 'text-[#60aa00]'}`}>
        {task.status}
      </span>
    </span>
  </li>
)
