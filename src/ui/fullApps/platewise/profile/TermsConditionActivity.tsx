import { Screen } from '@/toolkit/controls/Screen'
import { PageBar } from '../shared/parts'

const terms = `Last update: 11/01/2018

Please read these terms of use carefully before you order with Platewise.

1. Conditions of use
By using this app you confirm that you have read these terms and agree to them. If you do not agree, please close the app and order elsewhere.

2. Privacy policy
Before you go on we advise you to read our privacy policy. It tells what we keep about you, why we keep it and how you can have it removed.

3. Intellectual property
You agree that all content published in this app belongs to Platewise or to the restaurants that it stands for. This covers every text, picture, logo and recipe. You may share a menu with your friends, but you may not sell it or reprint it elsewhere without asking us first`

export function TermsConditionActivity() {
  return (
    <Screen appBar={<PageBar title="Terms and Conditions" />} class="bg-background">
      <p class="scroll-y size-full px-column-20 py-20 text-15/23 whitespace-pre-line text-black">{terms}</p>
    </Screen>
  )
}
