import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { webFetcher } from './webFetcher'

const PART = new Uint8Array([1, 2, 3])

/** A server that sends a part every so many milliseconds, and falls silent after some. */
function serve(parts: number, everyMs: number, ends: boolean): void {
  vi.stubGlobal('fetch', async (_: string, { signal }: RequestInit) => {
    const body = new ReadableStream<Uint8Array>({
      async start(stream) {
        signal!.addEventListener('abort', () => stream.error(new Error('aborted')))
        for (let sent = 0; sent < parts; sent++) {
          await new Promise(done => setTimeout(done, everyMs))
          stream.enqueue(PART)
        }
        if (ends) stream.close()
      },
    })
    return new Response(body)
  })
}

beforeEach(() => {
  vi.useFakeTimers()
})
afterEach(() => {
  vi.useRealTimers()
  vi.unstubAllGlobals()
})

it('waits for a slow line as long as something comes', async () => {
  serve(5, 50_000, true)
  const data = webFetcher.bytes('picture.png')
  await vi.advanceTimersByTimeAsync(250_000)
  expect([...new Uint8Array((await data)!)]).toEqual(
    [PART, PART, PART, PART, PART].flatMap(part => [...part]),
  )
})

it('gives up a line that has fallen silent, so that the file can be asked for again', async () => {
  serve(2, 100, false)
  const data = webFetcher.bytes('picture.png')
  const failed = expect(data).rejects.toThrow()
  await vi.advanceTimersByTimeAsync(62_000)
  await failed
})
