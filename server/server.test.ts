import { existsSync, mkdirSync, mkdtempSync, readFileSync, rmSync, utimesSync, writeFileSync } from 'node:fs'
import { request } from 'node:http'
import { connect, Socket } from 'node:net'
import { networkInterfaces, tmpdir } from 'node:os'
import { join } from 'node:path'
import { brotliCompressSync, gzipSync } from 'node:zlib'
import { afterAll, beforeAll, expect, test, vi } from 'vitest'
import { WebSocket } from 'ws'
import { Frames } from '@/common/net/Frames'
import type { Codec, Given } from '@/common/net/Message'
import { login as messages } from '@/modules/protocol/login'
import type { ServerList } from '@/modules/servechoose/vos/serverList'
import { Stranger } from '../tests/play/Stranger'
import { settle } from '../tests/play/wires'
import { Accounts } from './accounts'
import { answers } from './net/answers'
import { callerAt, MOST_SOCKETS, noteStage, type Stage, takeCall } from './net/callers'
import { isAnybodyWaiting } from './net/turns'
import { Player } from './player'
import { portOf } from './portOf'
import type { Kept, Role } from './roles'
import { type RunningServer, startServer } from './server'
import { int64Of } from './wire'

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
  expect((await login(`open_id=${'a'.repeat(200)}&token=one`)).error).not.toBe(0)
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
  await expect(startServer({ port: 0, dataFile: other })).rejects.toThrow(`process ${process.ppid}`)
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

test('a crowd that is still waiting to come in keeps no server from ending', async () => {
  const other = await startServer({ port: 0, dataFile: join(home, 'ending.json') })
  const port = Number(new URL(other.address).port)
  const head = `Upgrade: websocket\r\nSec-WebSocket-Version: 13\r\nSec-WebSocket-Key: ${btoa('0123456789abcdef')}`
  const crowd = Array.from({ length: 200 }, () => {
    const call = connect(port).on('error', () => {})
    call.write(`GET /logic HTTP/1.1\r\nHost: localhost\r\nConnection: Upgrade\r\n${head}\r\n\r\n`)
    return call
  })
  while (!isAnybodyWaiting()) await new Promise(setImmediate)
  await other.stop()
  for (const call of crowd) call.destroy()
})

test('what cannot be saved is tried again, and what is lost at the end is said', async () => {
  const complaint = vi.spyOn(console, 'error').mockImplementation(() => {})
  const file = join(home, 'full.json')
  const other = await startServer({ port: 0, dataFile: file })
  const enter = async (id: string, name: string) =>
    play(name, await login(`open_id=${id}&token=one`, other), other)
  // Where the draft would be written, as if the disk were full.
  mkdirSync(`${file}.new`)
  await enter('ann', 'Annabel')
  await vi.waitUntil(() => complaint.mock.calls.length, 10_000)
  rmSync(`${file}.new`, { recursive: true })
  await vi.waitUntil(() => existsSync(file), 10_000)
  mkdirSync(`${file}.new`)
  await enter('ben', 'Benjamin')
  await expect(other.stop()).rejects.toThrow('could not be saved')
  expect(Object.keys(JSON.parse(readFileSync(file, 'utf8')).accounts)).toEqual(['ann'])
})

test('whoever orders all the time does not keep the server writing', async () => {
  const write = JSON.stringify
  let written = 0
  const writing = vi.spyOn(JSON, 'stringify').mockImplementation(value => {
    if (!value.secret) return write(value)
    const ready = performance.now() + 20
    while (performance.now() < ready);
    written++
    return write(value)
  })
  for (const ends = performance.now() + 600; performance.now() < ends; await settle())
    server.game.accounts.saveNow()
  writing.mockRestore()
  expect(written).toBeGreaterThan(0)
  // Without a pause it would be thirty times.
  expect(written).toBeLessThan(15)
})

test('no more roles are taken before the data file is too long to be read again', async () => {
  const file = join(home, 'long.json')
  const roleWith = (kept: Kept): Role => ({ id: '1', zone: 1, name: 'Ann', created: 0, kept })
  const accounts = new Accounts(file, 100_000)
  accounts.addRole(accounts.login('ann', 'token')!, roleWith({ notes: 'x'.repeat(100_000) }))
  expect(accounts.isFull).toBe(false)
  await accounts.close()
  const later = new Accounts(file, 100_000)
  await later.close()
  expect([accounts.isFull, later.isFull]).toEqual([true, true])

  // New ones would grow.
  const light = new Accounts(join(home, 'light.json'), 100_000)
  for (const name of ['ann', 'ben']) light.addRole(light.login(name, 'token')!, roleWith({}))
  expect(light.isFull).toBe(true)
  await light.close()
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

test('who has not logged in can say only little, must say it soon, and does not stay', async () => {
  let index = 0
  const frames = new Frames(() => ++index)
  const look = () => frames.put(messages.Login_RequestRole.id, new Uint8Array())
  const ends: [Iterable<number>, number][] = [
    // The begin of a frame.
    [frames.greet('nobody').subarray(0, -1), 11_000],
    [frames.greet(''), 130_000],
    [[0], 0],
    [Buffer.concat([frames.greet(''), ...Array.from({ length: 200 }, look)]), 0],
  ]
  const { clock } = await import('@/engine/clock')
  for (const [bytes, ms] of ends) {
    const socket = new WebSocket(`${server.address.replace('http', 'ws')}logic`)
    const end = new Promise(resolve => socket.on('close', resolve))
    await new Promise(resolve => socket.on('open', resolve))
    socket.send(Buffer.from([...bytes]))
    await settle()
    const past = vi.spyOn(clock, 'now').mockReturnValue(clock.now() + ms)
    expect(await end).toBe(1006)
    past.mockRestore()
  }
})

test('nobody fills the log', async () => {
  const lines = vi
    .spyOn(console, 'warn')
    .mockClear()
    .mockImplementation(() => {})
  const faults = vi
    .spyOn(console, 'error')
    .mockClear()
    .mockImplementation(() => {})
  const who = new Stranger(server.game, 'nobody', 1)
  for (let count = 0; count < 3000; count++) who.askBytes(messages.Login_Validate.id, new Uint8Array(99))
  expect(await statusOf('/gmsys/weblogic/webc/login.php?open_id=a&token=b', { Host: '[[[' })).toBe(200)
  expect(lines.mock.calls.length).toBeLessThan(1001)
  expect(faults).not.toHaveBeenCalled()
  lines.mockRestore()
  faults.mockRestore()
})

test.each([
  ['plays no role can say only little', 'nobody', 100_000],
  ['plays can say no more at once than a battle has to tell', 'Somebody', 200_000],
])('who has logged in and %s', async (_, name, bytes) => {
  const { accountname, time, sign } = await login(`open_id=${name}&token=one`)
  const socket = new WebSocket(`${server.address.replace('http', 'ws')}logic`)
  await new Promise(resolve => socket.on('open', resolve))
  let index = 0
  const frames = new Frames(() => ++index)
  socket.send(frames.greet(''))
  await new Promise(resolve => socket.once('message', resolve))
  const ask = async <Q>({ id, request }: { id: number; request: Codec<Q> }, content: Given<Q>) => {
    socket.send(frames.put(id, request.encode(content)))
    await new Promise(resolve => socket.once('message', resolve))
  }
  await ask(messages.Login_Validate, { accountname, time: Number(time), sign, zone: 1 })
  if (name === 'Somebody') {
    await ask(messages.Login_CreateRole, { name })
    await ask(messages.Login_ChooseRole, {
      roleId: int64Of(server.game.accounts.world(1).named(name)!.id),
    })
  }
  socket.send(frames.put(messages.Login_RequestRole.id, new Uint8Array(bytes)).subarray(0, -1))
  await vi.waitUntil(() => socket.readyState === WebSocket.CLOSED, 5000)
})

/** Somebody with a role who has logged in, and asks for nothing yet. */
async function comeIn(name: string) {
  const pass = await login(`open_id=${name}&token=one`)
  play(name, pass)
  const socket = new WebSocket(`${server.address.replace('http', 'ws')}logic`)
  const next = (what: string) => new Promise(resolve => socket.once(what, () => resolve(what)))
  await next('open')
  let index = 0
  const frames = new Frames(() => ++index)
  const { id, request } = messages.Login_Validate
  socket.send(frames.greet(''))
  await next('message')
  socket.send(frames.put(id, request.encode({ ...pass, time: Number(pass.time), zone: 1 })))
  await next('message')
  return { socket, next, ask: () => socket.send(frames.put(messages.Login_RequestRole.id, new Uint8Array())) }
}

/** So many others call from this address, and come so far. */
const crowdAt = (stage: Stage, count: number): Socket[] =>
  Array.from({ length: count }, () => {
    const socket = Object.defineProperty(new Socket(), 'remoteAddress', { value: '127.0.0.1' })
    takeCall(socket)
    noteStage(socket, () => stage)
    return socket
  })

test('who has a role comes in on a slow line, however many names without one log in at their address', async () => {
  const { socket, next, ask } = await comeIn('Ernestine')
  const crowd = crowdAt('login', MOST_SOCKETS + 1)
  ask()
  expect(await Promise.race([next('message'), next('close')])).toBe('message')
  for (const one of crowd) one.destroy()
  socket.close()
})

test('whoever logs in again and again, and never lets go, keeps nobody out', async () => {
  const held: WebSocket[] = []
  for (let count = 0; count < 10; count++) {
    const { socket } = await comeIn('Ernestine')
    // It hears no more that it is to close.
    socket.pause()
    held.push(socket)
  }
  const crowd = crowdAt('play', MOST_SOCKETS)
  for (let count = 0; count < 8; count++) {
    await new Promise(setImmediate)
    crowd.push(...crowdAt('play', 1))
  }
  expect(crowd.filter(({ destroyed }) => destroyed)).toEqual([])
  for (const one of crowd) one.destroy()
  for (const one of held) one.terminate()
})

test('whose line has just broken stays in the game, however many names log in at their address', async () => {
  const { game } = server
  for (const player of game.players.values()) player.leave()
  const here = callerAt('127.0.0.1')
  const mate = new Stranger(game, 'Wilhelmina', 1)
  mate.enter()
  Object.assign(mate.player, { caller: here })
  mate.vanish(1006)
  const inBattle = new Player(game, 'in battle', '/fight', 'here', here)
  inBattle.account = mate.player.account
  game.players.set(inBattle.session, inBattle)
  for (let count = 0; count < 300; count++)
    game.players.set(`${count}`, new Player(game, `${count}`, '/logic', 'here', here))
  game.players.get('0')!.account = mate.player.account
  const socket = new WebSocket(`${server.address.replace('http', 'ws')}logic`)
  await new Promise(resolve => socket.on('open', resolve))
  socket.send(new Frames(() => 1).greet('0'))
  await new Promise(resolve => socket.on('message', resolve))
  socket.terminate()
  await vi.waitUntil(() => !game.players.has('0'), 3000)
  expect([mate.player, inBattle].map(({ session }) => game.players.has(session))).toEqual([true, true])
  for (const player of [mate.player, inBattle]) player.leave()
  for (let count = 1; count < 300; count++) game.players.delete(`${count}`)
})

test('however many are in the game, what is kept for lines that may break fits into the memory', () => {
  const { game } = server
  const others = Array.from({ length: 5000 }, (_, at) => `Idler ${at}`)
  const player = new Player(game, 'last', '/logic')
  const isKept = () => {
    player.sendWritten(1, new Uint8Array(10_000))
    player.sendWritten(1, new Uint8Array(15_000))
    return player.frames.after(player.frames.received)?.length ?? 0
  }
  expect(isKept()).toBe(2)
  for (const name of others) game.players.set(name, new Player(game, name, '/logic'))
  expect(isKept()).toBe(0)
  for (const name of others) game.players.delete(name)
})

test('other machines are not served', async () => {
  const { port } = new URL(server.address)
  const outer = Object.values(networkInterfaces())
    .flat()
    .find(each => each?.family === 'IPv4' && !each.internal)
  await expect(fetch(`http://${outer?.address ?? '127.0.0.2'}:${port}/`)).rejects.toThrow()
})

/** Without waiting for the answers, if it asks more than once. */
function ask(path: string, times = 1, headers = '') {
  const socket = connect(Number(new URL(server.address).port), '127.0.0.1').resume()
  socket.on('error', () => {}).write(`GET ${path} HTTP/1.1\r\nHost: here\r\n${headers}\r\n`.repeat(times))
  return socket
}

test('whoever asks for much at once is answered in turn with the others', async () => {
  let answered = 0
  answers.set('/slow', () => {
    const ready = performance.now() + 5
    while (performance.now() < ready);
    answered++
  })
  const crowd = Array.from({ length: 100 }, () => ask('/slow'))
  await vi.waitFor(() => expect(answered).toBeGreaterThan(0), { interval: 5 })
  await statusOf('/a.json')
  expect(answered).toBeLessThan(100)
  for (const socket of crowd) socket.destroy()
  answers.delete('/slow')
})

test.each([
  ['asks again before it is answered', '', 2],
  ['sends data without end', 'Content-Length: 1000000000\r\n', 1],
])('whoever %s is cut off', async (_, headers, times) => {
  const socket = ask('/a.json', times, headers)
  await vi.waitUntil(() => socket.closed, 3000)
  expect(socket.bytesRead).toBe(0)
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

test('whoever asks in a piece of its own, and has not heard the last answer, is cut off', async () => {
  const hasAsked = vi.fn(() => new Promise(() => {}))
  answers.set('/late', hasAsked)
  const socket = ask('/late')
  await vi.waitFor(() => expect(hasAsked).toHaveBeenCalled())
  socket.write('GET /a.json HTTP/1.1\r\nHost: here\r\n\r\n')
  await vi.waitUntil(() => socket.closed, 3000)
  answers.delete('/late')
})

test.each<[string, (socket: WebSocket) => void]>([
  ['gives signs of life all the time', socket => socket.pong()],
  ['says something in thousands of pieces', socket => socket.send('a', { fin: false })],
])('whoever %s is cut off', async (_, say) => {
  const socket = new WebSocket(`${server.address.replace('http', 'ws')}logic`)
  await new Promise(resolve => socket.on('open', resolve))
  for (let count = 0; count < 2000; count++) say(socket)
  await vi.waitUntil(() => socket.readyState === WebSocket.CLOSED, 3000)
})

test('however many roles were made, a new one has an id of its own, and no resident loses theirs', () => {
  const world = server.game.accounts.world(2)
  const known = new Set(world.residents.map(({ id }) => id))
  const first = world.newRoleId()
  // A crowd has made 900,000 roles, and all are gone.
  Object.assign((world as unknown as { data: { lastSerial: number } }).data, { lastSerial: 899_999 })
  const ids = [world.newRoleId(), world.newRoleId(), world.newRoleId()]
  expect(ids.some(id => known.has(id))).toBe(false)
  expect(ids[1]).toBe(first)
})
