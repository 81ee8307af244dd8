#!/usr/bin/env node
// Starts Firefox for the end-to-end tests, behind a proxy. Playwright sets the colour scheme of each window with a
// command that Firefox doesn't support yet, and stops if the command fails. The proxy reports success for this command
// and forwards everything else.
import { spawn } from 'node:child_process'
import { createInterface } from 'node:readline'
import { WebSocket, WebSocketServer } from 'ws'

const LISTENING = 'WebDriver BiDi listening on '
const UNSUPPORTED_METHOD = 'emulation.setMediaFeaturesOverride'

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
    server.on('connection', (client) => connect(client, `${line.slice(LISTENING.length)}/session`))
    server.on('listening', () => console.error(`${LISTENING}ws://127.0.0.1:${server.address().port}`))
  }
}

function connect(client, url) {
  const browser = new WebSocket(url)
  const opened = new Promise((resolve) => browser.on('open', resolve))
  client.on('message', async (message) => {
    const { id, method } = JSON.parse(message)
    if (method === UNSUPPORTED_METHOD) return client.send(JSON.stringify({ type: 'success', id, result: {} }))
    await opened
    browser.send(`${message}`)
  })
  browser.on('message', (message) => client.send(`${message}`))
  browser.on('close', () => client.close())
  client.on('close', () => browser.close())
}
