import { expect, type Phone, test } from '@/toolkit/testing/phone'

const SHOP = '/fullApps/plumora'

const enter = (phone: Phone) => phone.begin(SHOP, 'PlumoraHome')

test('from the splash through onboarding and sign-in to the home frame', async ({ phone }) => {
  await phone.open(SHOP)
  await phone.sees('PLUMORA')
  await phone.wait(1500)
  await phone.sees('Choose Your Products')
  await phone.misses('Start Now')
  await phone.swipe([350, 500], [50, 500])
  await phone.wait(500)
  await phone.swipe([350, 500], [50, 500])
  await phone.wait(500)
  await phone.go('Start Now')
  await phone.tapTwice('Login')
  await phone.wait(300)
  await phone.sees('Welcome to Plumora')
  await phone.wait(700)
  await phone.sees('Most popular')
  await phone.back()
  await phone.sees('NFT App')
})

test('leaving early never moves the user later', async ({ phone }) => {
  await phone.open(SHOP)
  await phone.back()
  await phone.wait(2000)
  await phone.sees('NFT App')
})

test('a forgotten password squeezes its button, a code verifies, and back finds its way', async ({
  phone,
}) => {
  await enter(phone)
  await phone.tap('Menu')
  await phone.wait(300)
  await phone.go('Login')
  await phone.go('Forgot Password?')
  await phone.tap('Get Password')
  await phone.wait(400)
  await expect(phone.find('Get Password').locator('span').first()).toHaveCSS('width', '50px')
  await phone.wait(4100)
  await phone.sees('Most popular')
  await phone.back()
  await phone.sees('Forgot Password')
  await phone.back()
  await phone.go('Sign Up')
  await phone.type('Password', 'secret')
  await phone.tap('Show Password')
  await expect(phone.find('Password')).toHaveAttribute('type', 'text')
  await phone.tap('Verify Mobile Number')
  await phone.wait(1100)
  await phone.sees('Mobile number Verification')
  await phone.tap('Verify And Proceed')
  await phone.wait(1000)
  await phone.sees('Most popular')
  await phone.back()
  await phone.sees('Welcome to Plumora')
})

test('a product shows its own pictures and prices, and lies in the cart, which takes its place', async ({
  phone,
}) => {
  await enter(phone)
  await phone.tap(phone.top.getByRole('button', { name: 'Men Regular Fit Solid Casual Shirt' }).first())
  await phone.wait(1100)
  await phone.sees('$ 1700', '15.0% off')
  await expect(phone.top.getByLabel(/View picture/)).toHaveCount(4)
  await phone.tap('Size : 7')
  await phone.wait(300)
  await phone.tap('8')
  await phone.tap('Apply')
  await phone.wait(300)
  await phone.sees('Size : 8')
  await phone.type('Write your review..', '   ')
  await expect(phone.find('Send')).toHaveCSS('color', 'rgba(0, 0, 0, 0)')
  await phone.type('Write your review..', 'Fits')
  await expect(phone.find('Send')).toHaveCSS('color', 'rgb(208, 52, 90)')
  await phone.tap('Send')
  await phone.sees('Corwin', 'Fits')
  await phone.tap('View picture 1')
  await phone.wait(1100)
  await phone.go('Back')
  await phone.go('Add to Cart')
  await phone.sees('Men Regular Fit Solid Casual Shirt', '$9826')
  await phone.back()
  await phone.sees('Most popular')
})

test('an order: cart, three steps, success, and an empty cart', async ({ phone }) => {
  await enter(phone)
  await phone.go('Cart')
  await phone.tap('Remove Bag')
  await phone.tap('More Veltra')
  await phone.sees('5000', '$9590')
  await phone.misses('Bag')
  await phone.go('Proceed to Checkout')
  await phone.sees('$9590')
  await phone.tap('3 Payment')
  await phone.sees('No Address Found..!!')
  await phone.tap('3 Payment')
  await phone.tap('PayPal')
  await phone.tap('2 Address')
  await phone.tap('Continue')
  await expect(phone.top.getByRole('radio', { name: 'Cash On Delivery' })).toBeChecked()
  await phone.tap('Proceed')
  await phone.wait(300)
  await phone.back()
  await phone.sees('Payment Method')
  await phone.tap('Proceed')
  await phone.wait(300)
  await phone.tapTwice('Continue Shopping')
  await phone.wait(600)
  await phone.sees('Most popular')
  await phone.expectPages(2)
  await phone.go('Cart')
  await phone.sees('Your Cart Is Empty')
})

test('an emptied cart starts the shop anew right above the catalogue', async ({ phone }) => {
  await enter(phone)
  await phone.go('Cart')
  for (const name of ['Veltra', 'Bag', 'Kinoa Shoes', 'VeltraShoes']) await phone.tap(`Remove ${name}`)
  await phone.sees('Your Cart Is Empty')
  await phone.go('Shop Now')
  await phone.expectPages(2)
})

test('hearts fill the favourites, and back from there and from the notifications leads to the first tab', async ({
  phone,
}) => {
  await enter(phone)
  await phone.tap('Favorite')
  await phone.tap('Remove Bag')
  await phone.tap('Open Kinoa Shoes')
  await phone.wait(1000)
  await phone.tap('Favourite')
  await phone.tap('Back')
  await phone.wait(1000)
  await phone.tap('Track Order')
  await phone.sees('Order Id : 0214587')
  await phone.wait(1000)
  await phone.tap('Favorite')
  await phone.sees('Veltra')
  await phone.misses('Bag', 'Kinoa Shoes')
  for (const tab of ['Favorite', 'Notifications']) {
    await phone.wait(1000)
    await phone.tap(tab)
    await phone.back()
    await phone.wait(500)
    await phone.sees('Most popular')
    await phone.expectPages(2)
  }
})

test('in right-to-left, the English texts keep to the right and still read from the left, and arrows turn', async ({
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
  const [first, last, title, third] = await phone.top.evaluate((page) => {
    const box = (node: Node, from: number) => {
      const range = document.createRange()
      range.setStart(node, from)
      range.setEnd(node, from + 1)
      return range.getBoundingClientRect()
    }
    const find = (text: string) => {
      const texts = document.createTreeWalker(page, NodeFilter.SHOW_TEXT)
      while (texts.nextNode()) if (texts.currentNode.textContent === text) return texts.currentNode
      throw new Error(`${text} is not there`)
    }
    const question = find('Forgot Password?')
    return [box(question, 0).x, box(question, 15).x, box(find('Welcome to Plumora'), 0).x, innerWidth / 3]
  })
  expect(last).toBeGreaterThan(first as number)
  expect(title).toBeGreaterThan(third as number)
  await phone.go('skip')
  await phone.go('Cart')
  await expect(phone.find('Back').locator('svg')).toHaveCSS('scale', '-1 1')
})
