import { mkdir, rm, writeFile } from 'node:fs/promises'
import { join } from 'node:path'
import { skeletons } from '../../content/skeletons/all'
import type { SkeletonFile } from '../../src/engine/skeletonFormat'
import { encode, packPages } from '../atlas/atlas'
import { type Compiled, compileSkeleton } from './compile'

/** Writes every skeleton of `content/skeletons/` as a file and its page of pictures. */
export async function buildSkeletons(folder: string): Promise<void> {
  await rm(folder, { recursive: true, force: true })
  await mkdir(folder, { recursive: true })
  await Promise.all(
    Object.entries(skeletons).map(async ([name, source]) => {
      const { file, page } = pack(await compileSkeleton(source()))
      await writeFile(join(folder, `${name}.json`), JSON.stringify(file))
      await writeFile(join(folder, `${name}.png`), await page)
    }),
  )
}

/** Puts the pictures on one page. */
export function pack({ file, slots }: Compiled): { file: SkeletonFile; page: Promise<Buffer> } {
  const [{ pixels, placed }, more] = packPages(slots.map(slot => ({ slot, pixels: slot.cut })))
  if (more) throw new Error('The pictures need more than one page.')
  const boxes = new Map(placed.map(({ box, entry }) => [entry.slot, box]))
  return {
    file: {
      ...file,
      slots: slots.map(slot => {
        const { cut, ...rest } = slot
        return { ...rest, box: boxes.get(slot)!, x: cut.x, y: cut.y }
      }),
    },
    page: encode(pixels),
  }
}
