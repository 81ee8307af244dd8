import renderToString from 'preact-render-to-string'
import { MyApp } from '../MyApp'

export const drawing = renderToString(<MyApp />)
