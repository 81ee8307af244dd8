import { CommonAppBar } from '../shared/CommonAppBar'
import { UploadArea } from './UploadArea'

const portfolioItems = ['Portfolio Link', 'Add Slide', 'Add PDF', 'Add Photos']

/** A page to add a resume and a portfolio. The upload is simulated, the rest of the content is display only. */
export function ResumePortfolio() {
  return (
    <main class="scroll-y size-full px-column-20 pt-[max(45px,var(--top-inset)+17px)] pb-[calc(var(--bottom-inset)+20px)] sideways:px-40 sideways:pt-[calc(var(--top-inset)+17px)]">
      <CommonAppBar title="Resume & Portfolio" actionText="Skip" />
      <div class="sideways:grid sideways:grid-cols-2 sideways:gap-40">
        <div>
          <h2 class="mb-[3dvh] text-16 font-bold">Resume or CV</h2>
          <UploadArea />
        </div>
        <div>
          <h2 class="mt-[3dvh] text-16 sideways:mt-0 font-bold">
            Portfolio <span class="font-normal text-secondary/60">(Optional)</span>
          </h2>
          <ul class="mt-20 grid grid-cols-2 gap-20">
            {portfolioItems.map((item) => (
              <li
                key={item}
                class="flex aspect-3/1 items-center justify-center rounded-20 border border-secondary text-16"
              >
                {item}
              </li>
            ))}
          </ul>
          <p class="mt-[6dvh] flex h-[max(8dvh,50px)] items-center justify-center rounded-15 bg-primary text-22 font-bold">
            Save
          </p>
        </div>
      </div>
    </main>
  )
}
