import { DocumentUpload } from './DocumentUpload'
import { level3, SITE_NAME } from './levels'

export function KYCThirdLevelActivity() {
  return (
    <DocumentUpload
      level={level3}
      title="Selfie And Document Upload"
      explanation="To Complete Level 3 KYC,  Complete level 1 & 2 and then upload selfie with the ID Card and written paper to enter level 3. Verification will be approved by Zentrac Team."
      lastDocument={`Selfie with Document you choose with a piece of paper showing this info for ${SITE_NAME} verification, with todays date`} // sic
      badgeClass="bg-primary"
      checksCountFirst
    />
  )
}
