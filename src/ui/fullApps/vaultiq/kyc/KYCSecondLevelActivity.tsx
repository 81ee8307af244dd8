import { DocumentUpload } from './DocumentUpload'
import { level2 } from './levels'

export function KYCSecondLevelActivity() {
  return (
    <DocumentUpload
      level={level2}
      title="Document Upload"
      explanation="To verify your identity, please upload any of your documents. Complete Level 1 and then upload national ID card and utility bill for Level 2 KYC. Verification will be approved by Zentrac Team"
      lastDocument="Proof of address"
      badgeClass="bg-primary-container"
      pageOnTop="kyc"
    />
  )
}
