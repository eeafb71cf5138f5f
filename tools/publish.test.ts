import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import sharp from 'sharp'
import { afterAll, expect, test } from 'vitest'
import { AssetUrlControl } from '@/common/assets/AssetUrlControl'
import { XMLFirstControl } from '@/common/configs/XMLFirstControl'
import { Bytes } from '@/engine/Bytes'
import { filesIn } from './cache'
import { CONTENT } from './jobs'
import { LISTS, publish, publishedNames, resourceMap } from './publish'
import { packEntries } from './tables/pack'

/** Of 255 steps, no eye tells so few. */
const UNSEEN = 4

const root = mkdtempSync(join(tmpdir(), 'publish-'))
afterAll(() => rmSync(root, { recursive: true }))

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
