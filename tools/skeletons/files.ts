import sharp from 'sharp'
import type { SkeletonFile } from '../../src/engine/skeletonFormat'
import { packPages } from '../atlas/atlas'
import { type Pixels, QUICK } from '../atlas/render'
import { digest } from '../building/cache'
import { rememberedBy } from '../building/remembered'
import { type Compiled, compileSkeleton } from './compile'
import type { SkeletonSource } from './source'

const remembered = rememberedBy('tools/skeletons/files.ts')

/** A skeleton's file and its page of pictures. */
export async function filesOf(source: SkeletonSource): Promise<{ json: Buffer; png: Buffer }> {
  let making: Promise<ReturnType<typeof pack>> | undefined
  const packed = () => (making ??= compileSkeleton(source).then(pack))
  const state = digest(source)
  return {
    json: await remembered([state, 'json'], async () => Buffer.from(JSON.stringify((await packed()).file))),
    png: await remembered([state, 'png'], async () => encode((await packed()).page)),
  }
}

/** Puts the pictures on one page. */
function pack({ file, slots }: Compiled): { file: SkeletonFile; page: Pixels } {
  const cuts = [...new Set(slots.map(slot => slot.cut))].map(pixels => ({ pixels }))
  const [{ pixels, placed }, more] = packPages(cuts)
  if (more) throw new Error('The pictures need more than one page.')
  const boxes = new Map(placed.map(({ box, entry }) => [entry.pixels, box]))
  const written = slots.map(({ cut, ...slot }) => ({ ...slot, box: boxes.get(cut)!, x: cut.x, y: cut.y }))
  return { file: { ...file, slots: written }, page: pixels }
}

const encode = ({ data, width, height }: Pixels): Promise<Buffer> =>
  sharp(data, { raw: { width, height, channels: 4 } })
    .png(QUICK)
    .toBuffer()
