import { createHash } from 'node:crypto'
import type { Plugin, ResolvedConfig } from 'vite'

/** Writes a content security policy into each page, so that it applies on every server, and offline. */
export function contentPolicy(): Plugin {
  let config: ResolvedConfig
  return {
    name: 'content-policy',
    apply: 'build',
    configResolved(resolved) {
      config = resolved
    },
    transformIndexHtml: {
      order: 'post',
      handler: (html) => [
        {
          tag: 'meta',
          attrs: { 'http-equiv': 'Content-Security-Policy', content: policyFor(html, config.env) },
          injectTo: 'head-prepend',
        },
      ],
    },
  }
}

function policyFor(html: string, env: Record<string, string>) {
  const externalSources = readExternalSources(env)
  const scripts = hashesOf(html, /<script>(.*?)<\/script>/gs)
  const styles = hashesOf(html, /<style>(.*?)<\/style>/gs)
  return [
    `default-src 'self'${externalSources}`,
    // The database that lists the cached pictures is SQLite, compiled to WebAssembly.
    `script-src 'self' 'wasm-unsafe-eval'${scripts}`,
    // Applies to `style` attributes, and in browsers without `style-src-elem` to style elements, too.
    "style-src 'self' 'unsafe-inline'",
    `style-src-elem 'self'${styles}`,
    // The build inlines small fonts into the style sheets.
    "font-src 'self' data:",
    `img-src 'self' blob: data:${externalSources}`,
    `media-src 'self' blob:${externalSources}`,
    // The crypto wallet shows the payment page of a trade in a sandboxed iframe.
    "frame-src 'self' https:",
    "object-src 'none'",
    "base-uri 'none'",
    "form-action 'none'",
  ].join('; ')
}

const hashesOf = (html: string, pattern: RegExp) =>
  [...html.matchAll(pattern)]
    .map(([, text = '']) => ` 'sha256-${createHash('sha256').update(text).digest('base64')}'`)
    .join('')

/**
 * Returns the sources to allow besides the app's own server: all `https:` URLs if a map style is configured, since the
 * style refers to further servers, or else the separate server for pictures and clips, if one is configured.
 */
function readExternalSources({
  VITE_REMOTE_ADDRESS: remote = '',
  VITE_MAP_STYLE: map,
}: Record<string, string>) {
  if (map) return ' https:'
  return /^https?:/.test(remote) ? ` ${new URL(remote).origin}` : ''
}
