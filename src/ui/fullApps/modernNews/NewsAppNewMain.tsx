import './modernNews.css'
import { Spinner } from '@/toolkit/controls/Spinner'
import { NestedApp } from '@/toolkit/pages/NestedApp'
import { usePortraitLock } from '@/toolkit/pages/portraitLock'
import { Splash } from './entry/Splash'
import { Home } from './home/Home'
import { text } from './language/texts'
import { imagePath } from './news/News'
import { languageCode, useIsDark } from './session'

// Preload the splash screen's first picture while the texts load.
new Image().src = `${imagePath}read.png`

/** A nested app with its own pages, in several languages, with a light and a dark theme. */
export function NewsAppNewMain() {
  const isDark = useIsDark()
  usePortraitLock()
  if (!text.ready.value)
    return (
      <div class="flex size-full items-center justify-center text-primary">
        <Spinner />
      </div>
    )
  return (
    <NestedApp
      routes={(name) => ({ name, page: () => (name === '/home' ? <Home /> : <Splash />) })}
      first="/"
      dark={isDark}
      lang={languageCode.value}
    />
  )
}
