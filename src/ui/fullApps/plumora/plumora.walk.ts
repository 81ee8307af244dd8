import { expect, type Phone, test } from '@/toolkit/testing/phone'

const SHOP = '/fullApps/plumora'

const enter = (phone: Phone) => phone.begin(SHOP, 'PlumoraHome')

test('the splash, the introduction and the login page lead to the home page', async ({ phone }) => {
  await phone.open(SHOP)
  await phone.sees('PLUMORA')
  await phone.wait(1500)
  await phone.sees('Choose Your Products')
  await phone.misses('Start Now')
  await phone.swipe([350, 500], [50, 500])
  await phone.wait(500)
  await phone.sees('Easy Payment Method')
  await phone.swipe([350, 500], [50, 500])
  await phone.wait(500)
  await phone.sees('Get Your Delivery at Home')
  await phone.go('Start Now')
  await phone.sees('Welcome to Plumora', '+91', 'Mobile number', 'Password')
  await phone.tapTwice('Login')
  await phone.wait(300)
  await phone.sees('Welcome to Plumora')
  await phone.wait(700)
  await phone.sees(
    'Offers',
    "Men's",
    'Most popular',
    'Printed Men Round Neck Yellow, Black T-Shirt',
    'Okari',
    'Casual Sleeveless Solid Women Top',
    'Bag',
    'Solid Woman Round Neck Grey T-Shirt',
  )
  await phone.back()
  await phone.seesCatalogue()
})

test('the splash opens no page once the user has left it', async ({ phone }) => {
  await phone.open(SHOP)
  await phone.back()
  await phone.wait(2000)
  await phone.seesCatalogue()
})

test('"Forgot Password" and sign-up lead to the home page, and back leads to the entry pages again', async ({
  phone,
}) => {
  await enter(phone)
  await phone.tap('Menu')
  await phone.wait(300)
  await phone.go('Login')
  await phone.go('Forgot Password?')
  await phone.sees('Forgot Password', 'Mobile number')
  await phone.tap('Get Password')
  await phone.wait(400)
  await expect(phone.find('Get Password').locator('span').first()).toHaveCSS('width', '50px')
  await phone.wait(4100)
  await phone.sees('Most popular')
  await phone.back()
  await phone.sees('Forgot Password')
  await phone.back()
  await phone.go('Sign Up')
  await phone.sees('User Registration', 'User name', 'Mobile number', 'Email')
  await phone.type('Password', 'secret')
  await phone.tap('Show Password')
  await expect(phone.find('Password')).not.toHaveAttribute('data-mark')
  await phone.tap('Verify Mobile Number')
  await phone.wait(1100)
  await phone.sees('Mobile number Verification', 'One-time code')
  await phone.tap('Verify And Proceed')
  await phone.wait(1000)
  await phone.sees('Most popular')
  await phone.back()
  await phone.sees('Welcome to Plumora')
})

test('each entry of the menu opens its page', async ({ phone }) => {
  await enter(phone)
  const pages = {
    Cart: ['Proceed to Checkout'],
    'Track Order': ['Track order', 'Order Id : 0214587'],
    Profile: ['Update Profile'],
    'Order Details': ['Order Details', 'Price Detail'],
    Notification: ['Notifications', 'NEW ARRIVALS to go ga-ga over!'],
    Favorite: ['Favrite', 'Open Kinoa Shoes'],
  }
  for (const [entry, texts] of Object.entries(pages)) {
    await phone.go('Menu')
    await phone.sees('Hi, Corwin')
    await phone.go(entry)
    await phone.sees(...texts)
    await phone.go('Back')
    await phone.sees('Most popular')
  }
  await phone.tap('Notifications')
  await phone.sees('NEW ARRIVALS to go ga-ga over!')
  await phone.go('Menu')
  await phone.go('Home')
  await phone.sees('Most popular')
  await phone.go('Menu')
  await phone.go('SingUp')
  await phone.sees('User Registration')
  await phone.go('Log In')
  await phone.sees('Welcome to Plumora')
})

test('the home page leads to all categories and all products', async ({ phone }) => {
  await enter(phone)
  await phone.go('See All')
  await phone.sees('All Categories', 'Earring')
  await phone.back()
  for (const link of ['Earring', 'Okari', 'Bag']) {
    await phone.tap(link)
    await phone.wait(1000)
    await phone.sees('All Products', 'Solid Woman Round Neck Grey T-Shirt')
    await phone.back()
  }
  await phone.seesCatalogue()
})

test('a product shows its own pictures and prices, and "Add to Cart" replaces its page with the cart', async ({
  phone,
}) => {
  await enter(phone)
  const card = phone.top.getByRole('button', { name: 'Men Regular Fit Solid Casual Shirt' })
  await expect(card.locator('s')).toHaveText('$2000')
  await expect(card).toContainText('4.5')
  await phone.tap(card)
  await phone.wait(1100)
  await phone.sees('$ 1700', '15.0% off', 'Men Regular Fit Solid Casual Shirt', 'Made In', 'Rating')
  await expect(phone.top).toContainText('150 Ratings')
  await expect(phone.top.getByRole('listitem').filter({ hasText: 'Maren' })).toContainText('4.5')
  await expect(phone.top.getByLabel(/View picture/)).toHaveCount(4)
  await phone.tap('Size : 7')
  await phone.wait(300)
  await phone.sees('Variant')
  await phone.tap('Apply')
  await phone.wait(300)
  await phone.type('Write your review..', '   ')
  await expect(phone.find('Send')).toHaveCSS('color', 'rgba(0, 0, 0, 0)')
  await phone.type('Write your review..', 'Fits')
  await expect(phone.find('Send')).toHaveCSS('color', 'rgb(255, 116, 121)')
  await phone.tap('View picture 1')
  await phone.wait(1100)
  await phone.misses('Add to Cart')
  await phone.sees('Pictures')
  await phone.go('Back')
  await phone.go('Add to Cart')
  await phone.sees('Proceed to Checkout', '$7820')
  await phone.back()
  await phone.sees('Most popular')
})

test('the checkout has three steps, and after the order the cart is still below the new home page', async ({
  phone,
}) => {
  await enter(phone)
  await phone.go('Cart')
  await phone.tap('Remove Bag')
  await phone.tap('More Veltra')
  await phone.sees('Veltra', '$6640')
  await phone.misses('Bag')
  await phone.go('Proceed to Checkout')
  await phone.sees(
    'Promo Code..',
    'Kinoa Shoes',
    '$5500',
    'Promo Code (promocode)',
    '$6590',
    'total : $ 6590',
  )
  await phone.misses('Bag')
  await phone.tap('3 Payment')
  await phone.sees('No Address Found..!!')
  await phone.tap('3 Payment')
  await phone.tap('PayPal')
  await phone.tap('2 Address')
  await phone.tap('Continue')
  await expect(phone.top.getByRole('radio', { name: 'Cash On Delivery' })).toBeChecked()
  await phone.tap('Wed')
  await expect(phone.top.getByRole('button', { pressed: true })).toContainText('04')
  await phone.tap('Proceed')
  await phone.wait(300)
  await phone.sees('Your Order Successfully Place')
  await phone.back()
  await phone.sees('Use Wallet Balance', 'Payment Method')
  await phone.tap('Proceed')
  await phone.wait(300)
  await phone.tapTwice('Continue Shopping')
  await phone.wait(600)
  await phone.sees('Most popular')
  await phone.back()
  await phone.sees('Proceed to Checkout', '$6640')
})

test('"Shop Now" in the empty cart opens a new home page in place of all other pages of the shop', async ({
  phone,
}) => {
  await enter(phone)
  await phone.go(phone.top.getByRole('button', { name: 'Men Regular Fit Solid Casual Shirt' }))
  await phone.go('Cart')
  for (const name of ['Veltra', 'Bag', 'Kinoa Shoes', 'VeltraShoes']) await phone.tap(`Remove ${name}`)
  await phone.sees('Your Cart Is Empty')
  await phone.go('Shop Now')
  await phone.sees('Most popular')
  await phone.expectPages(2)
})

test('the "Track Order" tab shows an order and its steps, and "Order details" its amounts and address', async ({
  phone,
}) => {
  await enter(phone)
  await phone.tap('Track Order')
  await phone.sees('Order Id : 0214587', 'Total Price:$ 1586', '$ 600')
  await expect(phone.top).toContainText('Shipped')
  await phone.go('Order details')
  await phone.sees('Order Id : 0214587', 'Order Date : 5-2-2021', '$ 600', 'Item Cancel', '+ $ 216', '$ 1586')
  await expect(phone.top).toContainText(/Dress.*Qty : 2.*Fairhaven, Oregon, 97124.*Shipped/)
})

test('tabs are reset when left, and back from favourites and notifications leads to the first tab', async ({
  phone,
}) => {
  await enter(phone)
  await phone.tap('Favorite')
  await expect(phone.top.locator('s').first()).toHaveText('3500')
  await phone.tap('Remove Bag')
  await phone.misses('Bag')
  await phone.tap('Open Kinoa Shoes')
  await phone.wait(1000)
  await phone.tap('Back')
  await phone.wait(1000)
  await phone.tap('Track Order')
  await phone.wait(1000)
  await phone.tap('Favorite')
  await phone.sees('Bag')
  for (const tab of ['Favorite', 'Notifications']) {
    await phone.wait(1000)
    await phone.tap(tab)
    await phone.back()
    await phone.wait(500)
    await phone.sees('Most popular')
    await phone.expectPages(2)
  }
})

test("the profile's back arrow closes the page, the system back button replaces it with a new home page", async ({
  phone,
}) => {
  await enter(phone)
  await phone.go('Profile')
  await phone.sees('Edit picture', 'User name', 'Email', 'Address')
  await phone.tapTwice('Update Profile')
  await phone.wait(3000)
  await expect(phone.find('Loading')).toBeVisible()
  await phone.go('Back')
  await phone.expectPages(2)
  await phone.go('Profile')
  await phone.back()
  await phone.wait(500)
  await phone.sees('Most popular')
  await phone.expectPages(3)
})

test('in right-to-left layouts, English texts are on the right but still run from left to right, and arrows are mirrored', async ({
  phone,
}) => {
  await phone.open(SHOP)
  await phone.page.evaluate(() => {
    document.documentElement.dir = 'rtl'
  })
  await phone.wait(1500)
  for (const _ of ['to the second page', 'to the third']) {
    await phone.swipe([50, 500], [350, 500])
    await phone.wait(500)
  }
  await phone.go('Start Now')
  const [firstLetter, lastLetter, title, thirdOfScreen] = await phone.top.evaluate((page) => {
    const letterBox = (node: Node, index: number) => {
      const range = document.createRange()
      range.setStart(node, index)
      range.setEnd(node, index + 1)
      return range.getBoundingClientRect()
    }
    const find = (text: string) => {
      const texts = document.createTreeWalker(page, NodeFilter.SHOW_TEXT)
      while (texts.nextNode()) if (texts.currentNode.textContent === text) return texts.currentNode
      throw new Error(`${text} is not there`)
    }
    const question = find('Forgot Password?')
    return [
      letterBox(question, 0).x,
      letterBox(question, 15).x,
      letterBox(find('Welcome to Plumora'), 0).x,
      innerWidth / 3,
    ]
  })
  expect(lastLetter).toBeGreaterThan(firstLetter as number)
  expect(title).toBeGreaterThan(thirdOfScreen as number)
  await phone.go('skip')
  await phone.go('Cart')
  await expect(phone.find('Back').locator('svg')).toHaveCSS('scale', '-1 1')
})
