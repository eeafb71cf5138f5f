import { mkdirSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import sharp from 'sharp'
import { afterAll, expect, test, vi } from 'vitest'
import { AssetUrlControl } from '@/common/assets/AssetUrlControl'
import { XMLFirstControl } from '@/common/configs/XMLFirstControl'
import { Bytes } from '@/engine/Bytes'
import { Loader, SOON } from '@/engine/Loader'
import { packEntries } from '../tables/pack'
import { filesIn } from './cache'
import { CONTENT } from './jobs'
import { LISTS, publish, publishedNames, resourceMap } from './publish'

/** Of 255 steps, no eye tells so few. */
const UNSEEN = 4

const root = mkdtempSync(join(tmpdir(), 'publish-'))
afterAll(() => rmSync(root, { recursive: true }))

test('small pictures of every battle come together, and none is asked for again', async () => {
  const folder = join(root, 'battle')
  mkdirSync(join(folder, 'resource/bone'), { recursive: true })
  writeFileSync(join(folder, 'resource/bone/bundle_2.json'), '{}')
  for (const [name, width] of [
    ['born', 3],
    ['merge', 5],
  ] as const)
    await sharp({ create: { width, height: 4, channels: 4, background: '#f00' } }).toFile(
      join(folder, `resource/bone/${name}.png`),
    )
  await publish(join(folder, 'resource'), folder)

  const names = await publishedNames(await filesIn(join(folder, LISTS)))
  const loader = new Loader()
  const asked: string[] = []
  loader.fetcher = {
    ...loader.fetcher,
    async bytes(url) {
      asked.push(url)
      return new Uint8Array(readFileSync(join(folder, CONTENT, 'resource/dynamic', url))).buffer
    },
    image: async data => sharp(data).metadata() as Promise<{ width: number; height: number }>,
  }
  loader.formatUrl = url => names.get(url.slice('resource/'.length)) ?? url
  loader.loadPictures('resource/bone/battle_2.bin', SOON)
  await vi.waitFor(() => expect(loader.getRes('resource/bone/battle_2.bin')).toBeDefined())
  const pictures = ['resource/bone/merge.png', 'resource/bone/born.png']
  await new Promise<void>(done => loader.load(pictures, () => done()))
  expect(pictures.map(url => loader.getRes(url).width)).toEqual([5, 3])
  expect(asked).toEqual([names.get('bone/battle_2.bin')])
})

test('a published picture has a name of its own, is smaller and looks the same', async () => {
  const pixels = Buffer.from(
    Array.from({ length: 64 * 64 * 4 }, (_, i) => (i % 4 === 3 ? 255 : (i * i) >> 7)),
  )
  const picture = await sharp(pixels, { raw: { width: 64, height: 64, channels: 4 } })
    .png()
    .toBuffer()
  mkdirSync(join(root, 'resource/ui'), { recursive: true })
  writeFileSync(join(root, 'resource/ui/A.png'), picture)
  await publish(join(root, 'resource'), root)

  const [list] = await filesIn(join(root, LISTS))
  const config = new Bytes(packEntries({ 'resMap.xml': resourceMap(await publishedNames([list])) }))
  config.endian = 'bigEndian'
  XMLFirstControl.getInstance().parse(config)
  const published = AssetUrlControl.getInstance().translateUrl('resource/ui/A.png', true)
  expect(published).toMatch(/^resource\/dynamic\/\w{9}\.webp$/)
  const shown = sharp(join(root, CONTENT, published))
  expect((await shown.metadata()).size ?? 0).toBeLessThan(picture.length)
  const drawn = await shown.ensureAlpha().raw().toBuffer()
  expect(Math.max(...drawn.map((value, i) => Math.abs(value - pixels[i])))).toBeLessThanOrEqual(UNSEEN)
})
