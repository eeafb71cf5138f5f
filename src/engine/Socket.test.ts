import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest'
import { type WebSocket as Peer, WebSocketServer } from 'ws'
import { nodeSocket } from './node/nodeSocket'
import { Socket } from './Socket'

let server: WebSocketServer
let port: number
let socket: Socket
let peer: Peer

const next = (from: Socket, type: string): Promise<any> => new Promise(done => from.once(type, null, done))

async function connected(to: Socket): Promise<Peer> {
  const accepted = new Promise<Peer>(done => server.once('connection', done))
  to.connect('localhost', port)
  await next(to, 'open')
  return accepted
}

beforeAll(async () => {
  Socket.open = nodeSocket
  server = new WebSocketServer({ port: 0 })
  await new Promise(done => server.once('listening', done))
  port = (server.address() as { port: number }).port
})
afterAll(() => {
  for (const client of server.clients) client.terminate()
  server.close()
})
beforeEach(async () => {
  socket = new Socket()
  peer = await connected(socket)
})

test('appends what comes behind what is unread, and starts over when all is read', async () => {
  peer.send(new Uint8Array([0, 1, 0]))
  await next(socket, 'message')
  const input = socket._input
  expect(input.readShort()).toBe(1)
  peer.send(new Uint8Array([2]))
  await next(socket, 'message')
  expect(input.pos).toBe(2)
  expect(input.readShort()).toBe(2)
  peer.send('é')
  expect(await next(socket, 'message')).toBe('é')
  expect(input.length).toBe(2)
  expect(input.readUTFBytes(2)).toBe('é')
})

test('a replaced connection stays silent and leaves nothing in the input', async () => {
  const heard: string[] = []
  for (const type of ['message', 'close', 'error']) socket.on(type, heard, () => heard.push(type))
  peer.send(new Uint8Array(3))
  await next(socket, 'message')
  peer.send(new Uint8Array(5))
  const successor = await connected(socket)
  await vi.waitFor(() => expect(peer.readyState).toBe(peer.CLOSED))
  expect(heard).toEqual(['message'])
  successor.send(new Uint8Array(7))
  await next(socket, 'message')
  expect(socket._input.length).toBe(7)
})

test('tells how the connection ended, and sends nothing afterwards', async () => {
  const got = new Promise(done => peer.once('message', data => done(data.toString())))
  expect(socket.send('hello')).toBe(true)
  expect(await got).toBe('hello')
  peer.close(4002, 'full')
  expect(await next(socket, 'close')).toMatchObject({ code: 4002, reason: 'full', wasClean: true })
  expect(socket.send('more')).toBe(false)
  socket.close()
})

test('an address that no server can have is an error, told later', async () => {
  socket.connectByUrl('no address')
  await next(socket, 'error')
  expect(socket.connected).toBe(false)
})
