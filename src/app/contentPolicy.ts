import { createHash } from 'node:crypto'
import type { Plugin, ResolvedConfig } from 'vite'

/** Writes into each page what it may load and run, so that this holds on every server, and without one. */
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
    // The index of kept pictures is a database in WebAssembly.
    `script-src 'self' 'wasm-unsafe-eval'${scripts}`,
    // Browsers that don't tell elements from attributes go by this line.
    "style-src 'self' 'unsafe-inline'",
    `style-src-elem 'self'${styles}`,
    // The build puts small ones into the style sheets.
    "font-src 'self' data:",
    `img-src 'self' blob: data:${foreign}`,
    `media-src 'self' blob:${foreign}`,
    // Where the crypto wallet's trades are paid, in a sandbox.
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

/** The servers that the build was told of. A map's style names more of them. */
function foreignServers({ VITE_REMOTE_ADDRESS: remote = '', VITE_MAP_STYLE: map }: Record<string, string>) {
  if (map) return ' https:'
  return /^https?:/.test(remote) ? ` ${new URL(remote).origin}` : ''
}
