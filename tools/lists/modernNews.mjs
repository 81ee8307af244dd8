// The modern news app: photographs for its articles, drawings for the splash screen and the introduction, and icons.
import * as drawn from './modernNews/drawings.mjs'

const own = (name, options) => ({ path: `assets/images/fullApps/modernNews/${name}`, ...options })
const photo = (name) =>
  own(name, {
    from: `sets/news/modern/${name.replace(/\.\w+$/, '')}.webp`,
    size: [900, 600],
    most: 110 * 1024,
  })
const face = (name, from) => own(name, { from: `sets/people/${from}.webp`, size: [120, 120] })
const icon = (name, glyph, style = 'regular') =>
  own(`svg/${name}.svg`, {
    from: `phosphor/${style}/${glyph}${style === 'regular' ? '' : `-${style}`}.svg`,
  })

export default {
  files: [
    ...[
      'entertainmentNews11.jpg',
      'entertainment1Data1.jpg',
      'entertainmentNews12.jpg',
      'healthNews39.jpg',
      'health4Data1.jpg',
      'sportsNews14.jpg',
      'sportsNews15.jpg',
      'sportsNews19.jpg',
      'sports6Data1.jpg',
      'Sports6Data2.jpg',
      'world1Data2.jpg',
      'topNewsNews20.jpg',
      'health2Data4.jpg',
      'topNewsNews22.jpeg',
      'healthNews36.jpg',
      'health6Data1.jpg',
      'health6Data2.jpg',
      'health6Data3.jpg',
      'health6Data4.jpg',
      'worldNews50.jpg',
      'world6Data1.jpg',
      'worldNews51.jpg',
      'world7Data1.jpg',
      'breakingNews1.jpg',
      'breakingNews2.jpg',
      'breakingNews3.jpg',
      'entertainmentNotification1.jpg',
      'entertainmentNotification2.jpg',
      'worldNotification1.jpg',
      'worldNotification2.jpg',
      'topNewsNotification1.jpg',
    ].map(photo),
    { ...photo('entertainmentNews30.png'), most: undefined },
    face('user1.png', 'woman-curls-hoops'),
    face('user2.png', 'man-cap-hoodie'),
    face('user3.png', 'man-curly-glasses'),
    face('user4.png', 'woman-hijab'),
    face('user5.png', 'man-short-tee'),
    own('read.png', { shows: 'Somebody behind a newspaper', svg: drawn.read, size: [824, 1830] }),
    // The same drawing as read.png, blurred as if behind frosted glass.
    own('readFrosted.jpg', { svg: drawn.read, size: [206, 458], blur: 4 }),
    own('NEWs.png', { svg: drawn.title, size: [510, 150] }),
    own('uptodate_intro.png', { svg: drawn.upToDate, size: [784, 720] }),
    own('bookmark_share.png', { svg: drawn.bookmarkShare, size: [784, 720] }),
    own('new_categories.png', { svg: drawn.newCategories, size: [784, 720] }),

    icon('home_icon', 'house', 'bold'),
    icon('saved_icon', 'bookmark-simple', 'bold'),
    icon('live_news', 'broadcast', 'bold'),
    icon('search_icon', 'magnifying-glass', 'bold'),
    icon('bookmark_icon', 'bookmark-simple'),
    icon('bookmarkfilled_icon', 'bookmark-simple', 'fill'),
    icon('share_icon', 'share-network'),
    icon('Like_icon', 'thumbs-up'),
    icon('likefilled_button', 'thumbs-up', 'fill'),
    icon('back_icon', 'caret-left', 'bold'),
    icon('close_icon', 'x'),

    icon('comment_icon', 'chat-teardrop-text'),
    icon('sharee_icon', 'share-fat'),
    icon('textsize_icon', 'text-aa'),
    icon('speakloud_icon', 'speaker-high'),
    icon('video_icon', 'video-camera', 'fill'),
    icon('likecomment_icon', 'thumbs-up'),
    icon('dislikecomment_icon', 'thumbs-down'),
    icon('replycomment_icon', 'arrow-bend-up-left'),

    icon('darkmode_icon', 'moon', 'fill'),
    icon('language_icon', 'translate', 'fill'),
    icon('preferences_icon', 'sliders-horizontal', 'fill'),
    icon('contactus_icon', 'headset', 'fill'),
    icon('about_us', 'info', 'fill'),
    icon('termscond_icon', 'scroll', 'fill'),
    icon('rateus_icon', 'star', 'fill'),
    icon('privacypolicy_icon', 'shield-check', 'fill'),
    icon('share_app', 'share-network', 'fill'),
    icon('logout_icon', 'sign-out', 'fill'),

    icon('skip_icon', 'caret-double-right', 'bold'),
    icon('eye_icon', 'eye', 'fill'),
    icon('phone_button', 'phone', 'fill'),
    own('svg/google_button.svg', { art: 'logos/google.svg' }),
    own('svg/facebook_button.svg', { from: 'brands/facebook.svg', color: '#0866FF' }),
    own('svg/apple_logo.svg', { from: 'brands/apple.svg' }),
  ],
}
