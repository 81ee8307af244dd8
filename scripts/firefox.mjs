#!/usr/bin/env node
// Starts Firefox for the end-to-end tests, behind a proxy. Playwright sets the colour scheme of each window by a
// command that Firefox doesn't support yet, and gives up when it fails. The proxy reports success for this command and
// forwards everything else.
import { spawn } from 'node:child_process'
import { createInterface } from 'node:readline'
import { WebSocket, WebSocketServer } from 'ws'

const LISTENING = 'WebDriver BiDi listening on '
const UNKNOWN = 'emulation.setMediaFeaturesOverride'

const firefox = spawn(process.env.FIREFOX, process.argv.slice(2), {
  stdio: ['ignore', 'inherit', 'pipe'],
})
firefox.on('error', ({ message }) => console.error(message))
firefox.on('close', (code) => process.exit(code ?? 1))
process.on('SIGTERM', () => firefox.kill())

for await (const line of createInterface(firefox.stderr)) {
  if (!line.startsWith(LISTENING)) console.error(line)
  else {
    const server = new WebSocketServer({ host: '127.0.0.1', port: 0 })
    server.on('connection', (walk) => connect(walk, `${line.slice(LISTENING.length)}/session`))
    server.on('listening', () => console.error(`${LISTENING}ws://127.0.0.1:${server.address().port}`))
  }
}

function connect(walk, address) {
  const browser = new WebSocket(address)
  const open = new Promise((resolve) => browser.on('open', resolve))
  walk.on('message', async (message) => {
    const { id, method } = JSON.parse(message)
    if (method === UNKNOWN) return walk.send(JSON.stringify({ type: 'success', id, result: {} }))
    await open
    browser.send(`${message}`)
  })
  browser.on('message', (message) => walk.send(`${message}`))
  browser.on('close', () => walk.close())
  walk.on('close', () => browser.close())
}
