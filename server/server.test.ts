import { existsSync, mkdirSync, mkdtempSync, readFileSync, rmSync, utimesSync, writeFileSync } from 'node:fs'
import { request } from 'node:http'
import { connect } from 'node:net'
import { networkInterfaces, tmpdir } from 'node:os'
import { join } from 'node:path'
import { brotliCompressSync, gzipSync } from 'node:zlib'
import { afterAll, beforeAll, expect, test, vi } from 'vitest'
import { WebSocket } from 'ws'
import { login as messages } from '@/modules/protocol/login'
import type { ServerList } from '@/modules/servechoose/vos/serverList'
import { takeErrors } from '../tests/errors'
import { Stranger } from '../tests/play/Stranger'
import { portOf } from './portOf'
import { type RunningServer, startServer } from './server'

const home = mkdtempSync(join(tmpdir(), 'server-'))
const dataFile = join(home, 'data', 'accounts.json')
const folders = ['page', 'content'].map(name => join(home, name))
let server: RunningServer

beforeAll(async () => {
  for (const folder of folders) mkdirSync(folder)
  writeFileSync(join(home, 'secret.txt'), 'secret')
  writeFileSync(join(folders[0], 'index.html'), '<p>page')
  writeFileSync(join(folders[1], 'a.json'), '"0123456789"')
  writeFileSync(join(folders[1], 'a.json.gz'), gzipSync('"0123456789"'))
  for (const [ending, compress] of [
    ['br', brotliCompressSync],
    ['gz', gzipSync],
  ] as const)
    writeFileSync(join(folders[1], `b.js.${ending}`), compress(ending))
  writeFileSync(join(folders[1], '经验条.png'), 'picture')
  server = await startServer({ port: 0, dataFile, folders })
})
afterAll(async () => {
  await server.stop()
  rmSync(home, { recursive: true })
})

/** As it is written: `fetch` would tidy the path. */
const statusOf = (path: string, headers = {}) =>
  new Promise(resolve => {
    const { port } = new URL(server.address)
    request({ port, path, headers }, reply => resolve(reply.resume().statusCode)).end()
  })

const login = async (query: string, { address }: { address: string } = server): Promise<ServerList> =>
  (await fetch(`${address}gmsys/weblogic/webc/login.php?${query}`)).json()

test('sends page and content, compressed where that helps, and nothing that did not change', async () => {
  expect(await (await fetch(server.address)).text()).toBe('<p>page')
  expect(await (await fetch(`${server.address}经验条.png`)).text()).toBe('picture')
  const reply = await fetch(`${server.address}a.json`)
  expect(reply.headers.get('content-encoding')).toBe('gzip')
  expect(reply.headers.get('content-type')).toContain('application/json')
  expect(await reply.json()).toBe('0123456789')
  const known = { 'Accept-Encoding': 'gzip', 'If-None-Match': reply.headers.get('etag') }
  expect(await statusOf('/a.json', known)).toBe(304)
})

test.each([
  ['gzip, deflate, br', 'br'],
  ['gzip;q=1.0, deflate', 'gz'],
])('who takes %s gets the smallest form', async (taken, form) => {
  const reply = await fetch(`${server.address}b.js`, { headers: { 'Accept-Encoding': taken } })
  expect(await reply.text()).toBe(form)
})

test('a link with a slash too many leads to the page', async () => {
  const { url } = await fetch(`${server.address}/?zone=3`)
  expect(url).toBe(`${server.address}?zone=3`)
})

test('a browser that restores a tab gets the present page, whose scripts are still there', async () => {
  expect((await fetch(server.address)).headers.get('cache-control')).toBe('no-store')
})

test.each(['', 'index.html', 'a%2f..%2findex.html'])(
  'no other page can put the game into a frame, asked for as /%s',
  async path => {
    const { ok, headers } = await fetch(server.address + path)
    expect([ok, headers.get('content-security-policy')]).toEqual([true, "frame-ancestors 'self'"])
  },
)

test.each([
  ['bytes=1-3', 206, '012'],
  ['bytes=-4', 206, '789"'],
  ['bytes=99-', 416, ''],
])('gives the range %s', async (range, status, text) => {
  const reply = await fetch(`${server.address}a.json`, { headers: { Range: range } })
  expect([reply.status, await reply.text()]).toEqual([status, text])
})

test.each([
  '/../secret.txt',
  '/%2e%2e/secret.txt',
  '/..%2fsecret.txt',
  '/..%5csecret.txt',
  '//../secret.txt',
  '/a.json%00',
  '/%',
])('%s leads nowhere', async path => {
  expect(await statusOf(path)).toBe(404)
})

/** Whoever has logged in makes a role. */
function play(name: string, { accountname, time, sign }: ServerList, { game } = server): boolean {
  const who = new Stranger(game, name, 1)
  who.ask(messages.Login_Validate, { accountname, time: Number(time), sign, zone: 1 })
  return who.ask(messages.Login_CreateRole, { name })?.result === 0
}

test('a first role makes an account, which only its token opens again, also after a restart', async () => {
  const first = await login('open_id=ann&token=one')
  const { port } = new URL(server.address)
  expect(first).toMatchObject({
    error: 0,
    accountname: 'ann',
    servers: [1, 2, 3].map(zoneid => ({ zoneid, serveIP2: 'localhost', port2: port })),
  })
  const rival = await login('open_id=ann&token=two')
  expect([play('Annabel', first), play('Annalena', rival)]).toEqual([true, false])
  expect((await login('open_id=ann&token=two')).error).not.toBe(0)
  expect((await login('open_id=ann')).error).not.toBe(0)
  expect(play('Benjamin', await login('open_id=__proto__&token=one'))).toBe(true)
  expect((await login('open_id=idle&token=one')).error).toBe(0)

  await server.stop()
  expect(Object.keys(JSON.parse(readFileSync(dataFile, 'utf8')).accounts)).toEqual(['ann', '__proto__'])
  // What a crash in the middle of writing leaves behind.
  writeFileSync(`${dataFile}.new`, '{"secr')
  server = await startServer({ port: 0, dataFile, folders })
  expect((await login('open_id=ann&token=two')).error).not.toBe(0)
  expect((await login('open_id=ann&token=one')).error).toBe(0)
  expect((await login('open_id=__proto__&token=two')).error).not.toBe(0)
})

test('a guest whom the page has forgotten is known by a cookie, which opens no account that the page names', async () => {
  const visit = async (name: string, token: string, said: Record<string, string> = {}) => {
    const headers = { Referer: server.address, ...said }
    const query = `guest=1&open_id=${name}&token=${token}`
    const reply = await fetch(`${server.address}gmsys/weblogic/webc/login.php?${query}`, { headers })
    const [Cookie = '', path] = reply.headers.get('set-cookie')?.split('; ') ?? []
    // On a longer path, another port's page could put a cookie before it.
    if (Cookie) expect(path).toBe('Path=/gmsys/weblogic/webc/login.php')
    return { Cookie, name: ((await reply.json()) as ServerList).accountname }
  }
  const { Cookie } = await visit('guest:1', 'one')
  play('Charlotte', await login('guest=1&open_id=guest:1&token=one'))
  const later = await visit('guest-2', 'two', { Cookie })
  expect(later).toEqual({ Cookie, name: 'guest:1' })
  play('Dorothea', await login('guest=1&open_id=guest-2&token=two'))
  expect((await visit('guest-2', 'two')).name).toBe('guest-2')
  expect((await visit('guest-2', 'two', { Cookie })).name).toBe('guest-2')
  expect((await visit('guest-2', 'one', { Cookie })).name).toBeUndefined()
  expect((await visit('guest-3', 'one', { Cookie: Cookie.replace('one', 'two') })).name).toBeUndefined()
  // Nor does it do anything for other sites' pages.
  for (const [name, site] of [
    ['Sec-Fetch-Site', 'same-site'],
    ['Referer', 'http://elsewhere/'],
  ])
    expect(await visit('guest-3', 'three', { Cookie, [name]: site })).toEqual({ Cookie: '', name: 'guest-3' })
})

test.each<[string, string, (() => string) | undefined, string, string?]>([
  ['logic', 'no site', undefined, 'open'],
  ['fight', 'its own page', () => server.address.slice(0, -1), 'open'],
  ['logic', 'a foreign site', () => 'https://game.example', 'error'],
  ['fight', 'a page without a site', () => 'null', 'error'],
  ['other', 'no site', undefined, 'error'],
  ['logic', 'a site whose name points here', () => 'http://game.example', 'error', 'game.example'],
])('the connection %s, asked for by %s: %s', async (path, _, origin, event, Host) => {
  const headers = Host ? { Host } : {}
  const address = `${server.address.replace('http', 'ws')}${path}`
  const socket = new WebSocket(address, { origin: origin?.(), headers })
  expect(
    await new Promise(resolve =>
      socket.on('open', () => resolve('open')).on('error', () => resolve('error')),
    ),
  ).toBe(event)
  socket.close()
})

test('a data file that is in use is refused; the mark of a server that crashed is not', async () => {
  await expect(startServer({ port: 0, dataFile })).rejects.toThrow('in use by another server')
  const other = join(home, 'other.json')
  writeFileSync(`${other}.lock`, String(process.ppid))
  // Nobody looks into it before it is free.
  writeFileSync(other, '')
  await expect(startServer({ port: 0, dataFile: other })).rejects.toThrow(`process ${process.ppid}`)
  rmSync(other)
  // The machine has been started again since then.
  utimesSync(`${other}.lock`, 0, 0)
  await (await startServer({ port: 0, dataFile: other })).stop()
  writeFileSync(`${other}.lock`, `${process.ppid} 1`)
  await (await startServer({ port: 0, dataFile: other })).stop()
  writeFileSync(`${other}.lock`, String(2 ** 30))
  // A start that fails on its port frees the file again.
  const port = Number(new URL(server.address).port)
  await expect(startServer({ port, dataFile: other })).rejects.toThrow('EADDRINUSE')
  await (await startServer({ port: 0, dataFile: other })).stop()
})

test('what cannot be saved is tried again, and what is lost at the end is said', async () => {
  const file = join(home, 'full.json')
  const other = await startServer({ port: 0, dataFile: file })
  const enter = async (id: string, name: string) =>
    play(name, await login(`open_id=${id}&token=one`, other), other)
  // Where the draft would be written, as if the disk were full.
  mkdirSync(`${file}.new`)
  await enter('ann', 'Annabel')
  await vi.waitUntil(() => takeErrors().length, 10_000)
  rmSync(`${file}.new`, { recursive: true })
  await vi.waitUntil(() => existsSync(file), 10_000)
  mkdirSync(`${file}.new`)
  await enter('ben', 'Benjamin')
  await expect(other.stop()).rejects.toThrow('could not be saved')
  expect(Object.keys(JSON.parse(readFileSync(file, 'utf8')).accounts)).toEqual(['ann'])
  expect(takeErrors()).toEqual([expect.stringContaining('cannot be saved')])
})

test('accounts that everybody could read are refused', async () => {
  await expect(startServer({ port: 0, dataFile: join(folders[1], 'a.json'), folders })).rejects.toThrow(
    'Everybody can read',
  )
})

test.each(['{}', 'null', '[]', '{"secret":"s"}', '{"sec'])('%s is no data file', async text => {
  const file = join(home, 'bad.json')
  writeFileSync(file, text)
  await expect(startServer({ port: 0, dataFile: file })).rejects.toThrow('cannot be read')
})

test.each(['abc', '-1', '80.5', '70000'])('%s is no port', setting => {
  expect(() => portOf(setting)).toThrow('PORT must be a number')
})

test('connections that are reset while they are refused leave the server running', async () => {
  const port = Number(new URL(server.address).port)
  const reset = () =>
    new Promise(done => {
      const socket = connect(port, '127.0.0.1').on('close', done)
      socket.write('GET /other HTTP/1.1\r\nConnection: Upgrade\r\nUpgrade: websocket\r\n\r\n')
      socket.once('data', () => socket.resetAndDestroy())
    })
  await Promise.all(Array.from({ length: 5 }, reset))
  expect(await statusOf('/a.json')).toBe(200)
})

test('who says more at once than a battle has to tell is cut off', async () => {
  const socket = new WebSocket(`${server.address.replace('http', 'ws')}logic`)
  await new Promise(resolve => socket.on('open', resolve))
  socket.send(new Uint8Array(200_000))
  await vi.waitUntil(() => socket.readyState === WebSocket.CLOSED, 5000)
})

test('other machines are not served', async () => {
  const { port } = new URL(server.address)
  const outer = Object.values(networkInterfaces())
    .flat()
    .find(each => each?.family === 'IPv4' && !each.internal)
  await expect(fetch(`http://${outer?.address ?? '127.0.0.2'}:${port}/`)).rejects.toThrow()
})

test('whoever is refused a connection cannot hold on to it', async () => {
  const { port } = new URL(server.address)
  const socket = connect({ port: Number(port), host: '127.0.0.1', allowHalfOpen: true }).resume()
  socket.write('GET /elsewhere HTTP/1.1\r\nHost: here\r\nConnection: Upgrade\r\nUpgrade: websocket\r\n\r\n')
  await new Promise(done => socket.once('end', done))
  // Nobody hears this any more.
  const isCut = new Promise(done => socket.once('error', done))
  const speaking = setInterval(() => socket.write('?'), 20)
  await isCut
  clearInterval(speaking)
})
