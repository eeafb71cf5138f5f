import { mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { afterAll, beforeEach, expect, test, vi } from 'vitest'
import { takeErrors } from '../../tests/errors'
import { bundleOf } from '../../tools/skeletons/bundleOf'
import { AT_ONCE, type Fetcher, LIKELY, Loader, SOME_TIME, WHEN_IDLE } from './Loader'
import { fileFetcher } from './node/fileFetcher'
import { TestTime } from './node/TestTime'
import type { Texture } from './Texture'

let loader: Loader
let fetched: string[]
/** Files by address. A function is asked anew at every try. */
let files: Record<string, string | (() => string | Promise<string>)>

const fetcher: Fetcher = {
  async bytes(url) {
    fetched.push(url)
    const file = files[url]
    const text = typeof file === 'function' ? await file() : file
    return text === undefined ? undefined : (new TextEncoder().encode(text).buffer as ArrayBuffer)
  },
  image: async data => ({ width: data.byteLength, height: 1 }),
  sound: async data => data,
}

const load = (
  wanted: Parameters<Loader['load']>[0],
  ...rest: [type?: string, cache?: boolean]
): Promise<any> => new Promise(done => loader.load(wanted, done, null, rest[0], 1, rest[1]))

beforeEach(() => {
  loader = new Loader()
  loader.fetcher = fetcher
  fetched = []
  files = { 'a.json': '{"a":1}', 'b.txt': 'b', 'c.png': 'ccc' }
})

test('files that came in a bundle are there without being fetched', async () => {
  files['bundle.json'] = bundleOf([
    ['x.json', '{"x":[1,2]}'],
    ['y.json', '{"y":"\\"},"}'],
  ])
  loader.loadBundle('bundle.json', SOME_TIME)
  await load('b.txt')
  expect([await load('x.json'), await load('y.json')]).toEqual([{ x: [1, 2] }, { y: '"},' }])
  expect(fetched).toEqual(['bundle.json', 'b.txt'])
})

test('what still waits for its turn when its bundle comes is taken from there', async () => {
  files['bundle.json'] = bundleOf([['x.json', '{"x":1}']])
  const busy = Array.from({ length: 7 }, (_, i) => `busy${i}.txt`)
  for (const name of busy) files[name] = () => new Promise(() => {})
  loader.load(busy)
  loader.loadBundle('bundle.json', SOME_TIME)
  expect(await load('x.json')).toEqual({ x: 1 })
  expect(fetched).toEqual([...busy, 'bundle.json'])
})

test('is done once after the whole list, and never from inside the call', async () => {
  const heard: unknown[] = []
  const whole = new Promise<void>(done =>
    loader.load(
      ['b.txt', { url: 'a.json', type: 'text' }, 'missing.png', 'c.png'],
      () => {
        heard.push('done')
        done()
      },
      (share: number) => heard.push(share),
    ),
  )
  heard.push('called')
  await whole
  expect(heard).toEqual(['called', 0.25, 0.5, 0.75, 1, 'done'])
  expect(loader.getRes('a.json')).toBe('{"a":1}')
  expect(loader.getRes('missing.png')).toBeUndefined()

  let later = false
  const again = load('b.txt').then(() => expect(later).toBe(true))
  later = true
  await again
  await load([])
  expect(fetched).toHaveLength(4)
})

test('shares one fetch among all who want the file, in order of asking', async () => {
  const heard: string[] = []
  loader.load('b.txt', () => heard.push('first'))
  loader.load('b.txt', () => {
    throw new Error('broken')
  })
  await load('b.txt').then(() => heard.push('last'))
  expect(heard).toEqual(['first', 'last'])
  expect(takeErrors()).toEqual([expect.stringContaining('broken')])
  expect(fetched).toEqual(['b.txt'])
})

test('tries again after a failure, gives up in the end, and fetches anew when asked again', async () => {
  let failures = 2
  files['b.txt'] = () => {
    if (failures-- > 0) throw new Error('connection lost')
    return 'b'
  }
  expect(await load('b.txt')).toBe('b')
  files['a.json'] = '{"a":'
  expect(await load('a.json')).toBeUndefined()
  expect(takeErrors()).toEqual([expect.stringContaining('a.json')])
  files['a.json'] = '{}'
  expect(await load('a.json')).toEqual({})
  expect(fetched.filter(url => url === 'a.json')).toHaveLength(4)
})

test('fetches a few at a time, those of low priority number first', async () => {
  let open = (): void => {}
  const gate = new Promise<string>(done => {
    open = () => done('x')
  })
  const slow = Array.from({ length: 8 }, (_, index) => `slow${index}`)
  for (const url of slow) files[url] = () => gate
  const all = [load(slow)]
  for (const [url, priority] of [
    ['late', 4],
    ['usual', 1],
    ['usual2', 1],
    ['first', 0],
  ] as const)
    all.push(new Promise(done => loader.load(url, done, null, 'text', priority)))
  expect(fetched).toEqual(slow)
  open()
  await Promise.all(all)
  expect(fetched.slice(8)).toEqual(['first', 'usual', 'usual2', 'late'])
})

test("players' pictures on a server that doesn't answer keep no file of the game waiting", () => {
  const heads = Array.from({ length: 20 }, (_, index) => `https://pictures.example/${index}`)
  for (const url of heads) files[url] = () => new Promise(() => {})
  void load(heads)
  void load('b.txt')
  expect(fetched).toEqual([...heads.slice(0, 8), 'b.txt'])
})

test('keeps resources under the address that callers use, wherever it is fetched from', async () => {
  loader.basePath = 'https://content/'
  loader.formatUrl = url => url.replace('gui/', 'dynamic/')
  files = { 'https://content/dynamic/b.txt': 'b', 'https://else/x.txt': 'x' }
  expect(await load('gui/b.txt')).toBe('b')
  expect(await load('https://else/x.txt', undefined, false)).toBe('x')
  expect(loader.getRes('gui/b.txt')).toBe('b')
  expect(loader.getRes('https://else/x.txt')).toBeUndefined()
})

test('a freed picture comes back into its own texture, by loading or by use', async () => {
  const texture: Texture = await load('c.png')
  expect([texture.width, texture.url]).toEqual([3, 'c.png'])
  texture.lock = true
  loader.freeTexture('c.png')
  expect(texture.destroyed).toBe(false)
  texture.lock = false
  loader.freeTexture('c.png')
  expect(texture.destroyed).toBe(true)
  expect(await load('c.png')).toBe(texture)
  expect(texture.destroyed).toBe(false)

  texture.destroy()
  expect(texture.picture).toBeUndefined()
  await vi.waitFor(() => expect(texture.picture).toBeDefined())
  expect(fetched).toHaveLength(3)
  expect([...loader.textures()]).toEqual([texture])
})

test('a picture that a broken line kept back comes into what shows a part of it', async () => {
  files['c.png'] = () => Promise.reject(new Error('no network'))
  expect(await load('c.png')).toBeUndefined()
  const part = loader.getRes<Texture>('c.png')!.cut({ x: 1, y: 0, width: 1, height: 1 })
  // It is drawn while the line is still broken. What stands still asks again only when all is drawn anew.
  const time = new TestTime()
  const drawnAnew = vi.fn()
  part.whole.uploaded = { drawnAt: 0, free() {}, changed: drawnAnew }
  expect(part.picture).toBeUndefined()
  await vi.waitFor(() => {
    time.pass(5000)
    expect(drawnAnew).toHaveBeenCalled()
  })
  files['c.png'] = 'ccc'
  expect(part.picture).toBeUndefined()
  await vi.waitFor(() => expect(part.picture).toBeDefined())
  expect(part.pixelWidth).toBe(3)
  // At each try.
  expect(takeErrors()).toContainEqual(expect.stringContaining('no network'))
})

test('a texture that is not kept reloads as well', async () => {
  const texture: Texture = await load('c.png', undefined, false)
  texture.destroy()
  expect(texture.picture).toBeUndefined()
  await vi.waitFor(() => expect(texture.picture).toBeDefined())
})

const folder = mkdtempSync(join(tmpdir(), 'files-'))
afterAll(() => rmSync(folder, { recursive: true }))

test('reads a folder: sizes of pictures, nothing outside', async () => {
  const jpeg = 'ffd8 ffe0 0004 0000 ffc4 0003 00 ffc2 0011 08 0102 0304 03 000000000000000000'
  const png = '89504e470d0a1a0a 0000000d 49484452 00000280 00000470 08060000'
  writeFileSync(join(folder, 'a b.jpg'), Buffer.from(jpeg.replaceAll(' ', ''), 'hex'))
  writeFileSync(join(folder, '经.png'), Buffer.from(png.replaceAll(' ', ''), 'hex'))
  loader.fetcher = fileFetcher(folder)
  expect(await load('a%20b.jpg?1')).toMatchObject({ width: 0x304, height: 0x102 })
  expect(await load('/经.png')).toMatchObject({ width: 640, height: 1136 })
  expect(await load('../../etc/hostname')).toBeUndefined()
  expect(await load('')).toBeUndefined()
})

test('what somebody begins to wait for overtakes what is fetched ahead', async () => {
  const busy = Array.from({ length: 8 }, (_, i) => `busy${i}.txt`)
  for (const name of [...busy, 'early.txt', 'late.txt']) files[name] = 'x'
  loader.load(busy)
  for (const name of ['early.txt', 'late.txt']) loader.load(name, null, null, null, SOME_TIME)
  await load('late.txt')
  expect(fetched.slice(8)).toEqual(['late.txt', 'early.txt'])
})

test('what may never be needed begins only when nothing else is on its way, unless somebody waits for it', async () => {
  const answers = new Map<string, () => void>()
  for (const url of ['a.txt', 'b.txt', 'c.txt', 'd.txt', 'e.txt'])
    files[url] = () => new Promise(done => answers.set(url, () => done(url)))
  const answer = async (url: string): Promise<void> => {
    answers.get(url)!()
    await new Promise(setImmediate)
  }
  const script = vi.fn(async () => {})
  const loading = load('a.txt')
  loader.whenIdle(script)
  loader.load(['c.txt', 'd.txt', 'e.txt'], null, null, null, WHEN_IDLE)
  expect(fetched).toEqual(['a.txt'])
  // A tap on what they are for.
  loader.load('e.txt')
  expect(fetched).toEqual(['a.txt', 'e.txt'])
  await answer('a.txt')
  await loading
  expect(script).not.toHaveBeenCalled()
  await answer('e.txt')
  expect(script).toHaveBeenCalledOnce()
  expect(fetched).toEqual(['a.txt', 'e.txt', 'c.txt', 'd.txt'])
})

test('what may never be needed leaves the line to what the player waits for, and comes first of its kind afterwards', async () => {
  let fail = (_: Error): void => {}
  const stop = vi.fn(() => fail(new Error('stopped')))
  loader.fetcher = { ...fetcher, stop }
  files['early.txt'] = () =>
    fetched.length > 2
      ? 'early'
      : new Promise((_, failed) => {
          fail = failed
        })
  files['b.txt'] = () => new Promise(done => setImmediate(done, 'b'))
  const early = new Promise(done => loader.load('early.txt', done, null, null, WHEN_IDLE))
  loader.load('a.json', null, null, null, WHEN_IDLE)
  const behind = new Promise(done => loader.load('c.png', done, null, null, WHEN_IDLE))
  loader.load(['b.txt', 'a.json'], null, null, null, AT_ONCE)
  expect(await early).toBe('early')
  await behind
  expect(stop.mock.calls).toEqual([['early.txt']])
  expect(fetched).toEqual(['early.txt', 'a.json', 'b.txt', 'early.txt', 'c.png'])
})

test('what is likely to be needed has the line to itself until its files are there, too', async () => {
  let found = (): void => {}
  const script = new Promise<void>(done => {
    found = done
  })
  loader.whenIdle(async () => {
    await script
    loader.load('b.txt', null, null, null, LIKELY)
  }, LIKELY)
  const music = new Promise(done => loader.load('a.json', done, null, null, WHEN_IDLE))
  expect(fetched).toEqual([])
  found()
  await music
  expect(fetched).toEqual(['b.txt', 'a.json'])
})
