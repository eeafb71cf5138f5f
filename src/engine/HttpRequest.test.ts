/*
 * Runs `HttpRequest` against a real local server whose replies are steered by the address:
 * `status`, `answer` and `wait` in the query set the code, the text and the delay in milliseconds.
 * Without an `answer` it echoes method and body, which shows what was really sent.
 */
import { createServer, type Server } from 'node:http'
import type { AddressInfo } from 'node:net'
import { afterAll, beforeAll, expect, test } from 'vitest'
import { HttpRequest } from './HttpRequest'

let server: Server
let root: string

beforeAll(async () => {
  server = createServer((request, reply) => {
    const url = new URL(request.url ?? '', 'http://localhost')
    reply.statusCode = Number(url.searchParams.get('status') ?? 200)
    const answer = url.searchParams.get('answer')
    const wait = Number(url.searchParams.get('wait') ?? 0)
    let body = ''
    request.on('data', part => {
      body += part
    })
    request.on('end', () => setTimeout(() => reply.end(answer ?? `${request.method} ${body}`), wait))
  })
  // Port 0 lets the system pick a free one, which is known only once the server listens.
  await new Promise<void>(done => server.listen(0, done))
  root = `http://localhost:${(server.address() as AddressInfo).port}/`
})
afterAll(() => {
  // Connections kept open for reuse would otherwise delay the closing.
  server.closeAllConnections()
  server.close()
})

const outcome = (request: HttpRequest): Promise<unknown[]> =>
  new Promise(done => {
    // Only one of the two types fires for a sending, so the listener for the other is still there
    // from last time. Listening after `send` is early enough, as an answer never comes before
    // `send` returns.
    request.offAll()
    for (const type of ['complete', 'error'])
      request.once(type, null, (value: unknown) => done([type, value]))
  })

test('answers texts and JSON; a broken or refused reply is an error that names no address', async () => {
  const request = new HttpRequest()
  const ask = (...args: Parameters<HttpRequest['send']>): Promise<unknown[]> => {
    request.send(...args)
    return outcome(request)
  }
  expect(await ask(`${root}?answer={"a":1}`, null, 'get', 'json')).toEqual(['complete', { a: 1 }])
  expect(await ask(root, 'name=x', 'post')).toEqual(['complete', 'POST name=x'])
  for (const [url, reason] of [
    [`${root}?answer={"a"`, 'no usable reply'],
    [`${root}?status=500&answer={}`, 'status 500'],
    ['http://localhost:1/?key=secret', 'no usable reply'],
  ])
    expect(await ask(url, null, 'get', 'json')).toEqual(['error', reason])
  // Failures leave `data` alone: it still holds the last complete reply.
  expect(request.data).toBe('POST name=x')
})

test('sends again from inside its own answer, and only the latest sending is answered', async () => {
  const request = new HttpRequest()
  const heard: string[] = []
  await new Promise<void>(done => {
    request.on('error', null, () => {
      heard.push('error')
      // Aborted by the next line. Its failure must stay unheard, or "error" would appear twice.
      request.send(`${root}?answer=slow&wait=30`)
      request.send(`${root}?answer=last`)
    })
    request.on('complete', null, (text: string) => {
      heard.push(text)
      // Waits beyond the 30 ms of the slow reply, so that it would show up in `heard` if it were
      // still delivered.
      setTimeout(done, 60)
    })
    request.send(`${root}?status=404`)
  })
  expect(heard).toEqual(['error', 'last'])
})
