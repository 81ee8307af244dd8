import { useSignal } from '@preact/signals'
import type { ComponentChildren } from 'preact'
import { Field } from '@/toolkit/controls/Field'
import CloseIcon from '~icons/ic/baseline-close'
import EditIcon from '~icons/ic/baseline-edit'
import SearchIcon from '~icons/ic/baseline-search'
import { CommonAppBar } from '../shared/CommonAppBar'
import { SalaryRange } from './SalaryRange'

const companies = ['Google', 'Meta', 'Amazon', 'Apple', 'Microsoft', 'Netflix']
const jobTypes = ['Any', 'Full-Time', 'Contract', 'Part-Time']

/** The filters for the job search. They have no effect, and are reset when the page closes. */
export function FiltersPage() {
  return (
    <main class="scroll-y size-full px-column-10 pt-[calc(var(--top-inset)+10px)] pb-[calc(var(--bottom-inset)+20px)]">
      <div class="px-10">
        <CommonAppBar title="Filters" actionText="Done" />
      </div>
      <Field
        hint="Add a role or company or type"
        class="h-(--control) gap-10 rounded-10 border border-secondary/60 px-20 focus-within:border-primary"
        inputClass="h-full text-16 placeholder:text-secondary/40"
        leading={<SearchIcon class="text-24 text-secondary/40" />}
      />
      <Companies />
      <Divider class="mt-20 bg-white" />
      <SalaryRange />
      <Choice label="Experience Level">Entery Level,Mid Le...</Choice> {/* sic */}
      <Divider class="mt-20 bg-secondary" />
      <Choice label="Location">Los Angels, San Jose, San F... </Choice> {/* sic */}
      <Divider class="mt-20 bg-secondary" />
      <JobTypes />
    </main>
  )
}

const Divider = ({ class: className }: { class: string }) => <hr class={`mx-10 h-1 border-0 ${className}`} />

const Companies = () => (
  <ul class="mx-10 mt-30 grid grid-cols-3 gap-20">
    {companies.map((name) => (
      <li
        key={name}
        class="flex aspect-3/1 items-center justify-center gap-5 rounded-20 bg-on-primary text-12"
      >
        {name}
        <CloseIcon class="text-14 text-primary" />
      </li>
    ))}
  </ul>
)

/** A choice that can't be changed: its edit icon does nothing. */
const Choice = ({ label, children }: { label: string; children: ComponentChildren }) => (
  <p class="mx-10 flex items-center justify-between gap-8 pt-30 text-14">
    <span class="shrink-0 text-secondary/40">{label}</span>
    <span class="truncate font-bold text-secondary/70">{children}</span>
    <span class="flex size-20 shrink-0 items-center justify-center rounded-full bg-secondary text-15 text-background">
      <EditIcon />
    </span>
  </p>
)

function JobTypes() {
  const selectedJobType = useSignal(0)
  return (
    <>
      <h2 class="mx-10 pt-40 text-16 font-bold text-secondary/40">Job Types</h2>
      <div class="scroll-x -mx-10 mt-20 flex gap-20 px-10">
        {jobTypes.map((name, index) => (
          <button
            key={name}
            type="button"
            aria-pressed={index === selectedJobType.value}
            class="ink h-[max(5dvh,40px)] w-[calc(var(--phone)*0.3)] shrink-0 rounded-20 min-[600px]:w-0 min-[600px]:grow bg-on-primary text-center text-16 font-bold text-secondary/60 transition-colors aria-pressed:bg-primary aria-pressed:text-secondary"
            onClick={() => {
              selectedJobType.value = index
            }}
          >
            {name}
          </button>
        ))}
      </div>
    </>
  )
}
