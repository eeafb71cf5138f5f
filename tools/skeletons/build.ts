import { mkdir, rm, writeFile } from 'node:fs/promises'
import { join } from 'node:path'
import sharp from 'sharp'
import { skeletons } from '../../content/skeletons/all'
import type { SkeletonFile } from '../../src/engine/skeletonFormat'
import { packPages } from '../atlas/atlas'
import type { Pixels } from '../atlas/render'
import { type Compiled, compileSkeleton } from './compile'

/** Writes every skeleton of `content/skeletons/` as a file and its page of pictures. */
export async function buildSkeletons(folder: string): Promise<void> {
  await rm(folder, { recursive: true, force: true })
  await mkdir(folder, { recursive: true })
  await Promise.all(
    Object.entries(skeletons).map(async ([name, source]) => {
      const { file, page } = pack(await compileSkeleton(source()))
      await writeFile(join(folder, `${name}.json`), JSON.stringify(file))
      await writeFile(join(folder, `${name}.png`), await encode(page))
    }),
  )
}

/** Puts the pictures on one page. */
export function pack({ file, slots }: Compiled): { file: SkeletonFile; page: Pixels } {
  const cuts = [...new Set(slots.map(slot => slot.cut))].map(pixels => ({ pixels }))
  const [{ pixels, placed }, more] = packPages(cuts)
  if (more) throw new Error('The pictures need more than one page.')
  const boxes = new Map(placed.map(({ box, entry }) => [entry.pixels, box]))
  const written = slots.map(({ cut, ...slot }) => ({ ...slot, box: boxes.get(cut)!, x: cut.x, y: cut.y }))
  return { file: { ...file, slots: written }, page: pixels }
}

/** Few colours are enough for one figure, and make a quarter of the file. */
export const encode = ({ data, width, height }: Pixels): Promise<Buffer> =>
  sharp(data, { raw: { width, height, channels: 4 } })
    .png({ palette: true, quality: 100, effort: 8 })
    .toBuffer()
