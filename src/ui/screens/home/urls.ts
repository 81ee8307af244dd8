/**
 * URLs of the web pages that the catalogue links to. They can be set at build time (`VITE_SALES_PAGE=… npm run build`).
 * By default, they are simple pages that belong to the app.
 */
export const urls = {
  sales: import.meta.env.VITE_SALES_PAGE ?? 'pages/buy.html',
  featureRequests: {
    fullApps: import.meta.env.VITE_REQUEST_FULL_APPS ?? 'pages/request-full-apps.html',
    animations: import.meta.env.VITE_REQUEST_ANIMATIONS ?? 'pages/request-animations.html',
    snippets: import.meta.env.VITE_REQUEST_SNIPPETS ?? 'pages/request-snippets.html',
    games: import.meta.env.VITE_REQUEST_GAMES ?? 'pages/request-games.html',
  },
}
