import renderToString from 'preact-render-to-string'
import { MyApp } from '../MyApp'

export const prerenderedHtml = renderToString(<MyApp />)
