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
      handler: (page) => [
        {
          tag: 'meta',
          attrs: { 'http-equiv': 'Content-Security-Policy', content: policyFor(page, config.env) },
          injectTo: 'head-prepend',
        },
      ],
    },
  }
}

function policyFor(page: string, env: Record<string, string>) {
  const foreign = foreignServers(env)
  const scripts = hashesOf(page, /<script>(.*?)<\/script>/gs)
  const styles = hashesOf(page, /<style>(.*?)<\/style>/gs)
  return [
    `default-src 'self'${foreign}`,
    // The index of stored pictures is a database in WebAssembly.
    `script-src 'self' 'wasm-unsafe-eval'${scripts}`,
    // Applies to `style` attributes, and in browsers without `style-src-elem` to style elements, too.
    "style-src 'self' 'unsafe-inline'",
    `style-src-elem 'self'${styles}`,
    // The build inlines small fonts into the style sheets.
    "font-src 'self' data:",
    `img-src 'self' blob: data:${foreign}`,
    `media-src 'self' blob:${foreign}`,
    // The crypto wallet shows the payment page of a trade in a sandboxed iframe.
    "frame-src 'self' https:",
    "object-src 'none'",
    "base-uri 'none'",
    "form-action 'none'",
  ].join('; ')
}

const hashesOf = (page: string, inline: RegExp) =>
  [...page.matchAll(inline)]
    .map(([, text = '']) => ` 'sha256-${createHash('sha256').update(text).digest('base64')}'`)
    .join('')

/**
 * Returns the other servers that the build is configured for. A map's style refers to more servers, so with one every
 * `https:` URL is allowed.
 */
function foreignServers({ VITE_REMOTE_ADDRESS: remote = '', VITE_MAP_STYLE: map }: Record<string, string>) {
  if (map) return ' https:'
  return /^https?:/.test(remote) ? ` ${new URL(remote).origin}` : ''
}
