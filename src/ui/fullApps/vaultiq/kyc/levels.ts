export interface KYCLevel {
  title: string
  image: string
  /** Both limits are in naira. */
  dailyLimit: string
  monthlyLimit: string
  description: string
}

const image = (level: number) => `assets/images/fullApps/vaultiq/avatar/kycimage${level}.svg`

export const level1: KYCLevel = {
  title: 'KYC Level 1',
  image: image(1),
  dailyLimit: '50000',
  monthlyLimit: '200000',
  description:
    'Required to perform BVN number and phone number verification for the activation. Activation is done instantly',
}
export const level2: KYCLevel = {
  title: 'KYC Level 2',
  image: image(2),
  dailyLimit: '100000',
  monthlyLimit: '500000',
  description:
    'Complete Level 1 and then upload national ID card and utility bill for Level 2 KYC. Verification will be approved by QuillonPro Team',
}
export const level3: KYCLevel = {
  title: 'KYC Level 3',
  image: image(3),
  dailyLimit: '500000',
  monthlyLimit: '5000000',
  description:
    'Complete Level 1 & 2 and then upload selfie with the ID card and written paper to enter Level 3. Verification will be approved by QuillonPro Team',
}

/** Name of the trading site. In their selfie, users have to hold up a piece of paper with this name. */
export const SITE_NAME = 'Vaultiq'
