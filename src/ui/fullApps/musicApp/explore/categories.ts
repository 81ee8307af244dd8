interface CategoryList {
  name: string
  imgurl: string
}

export const categoriesList: readonly CategoryList[] = [
  { name: 'Hip Hop', imgurl: 'assets/images/fullApps/music/hiphop.jpg' },
  { name: 'Concert', imgurl: 'assets/images/fullApps/music/concert.jpg' },
  { name: 'EDM', imgurl: 'assets/images/fullApps/music/edm.jpg' },
  { name: 'Jazz', imgurl: 'assets/images/fullApps/music/jazz.jpg' },
  { name: 'Party', imgurl: 'assets/images/fullApps/music/party.jpg' },
  { name: 'Rock', imgurl: 'assets/images/fullApps/music/rock.jpg' },
]
