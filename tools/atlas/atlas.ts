import { writeFile } from 'node:fs/promises'
import { MaxRectsPacker } from 'maxrects-packer'
import sharp from 'sharp'
import type { PictureEntry } from '../../src/uikit/format'
import { digest } from '../building/cache'
import { few } from '../building/few'
import { rememberedBy } from '../building/remembered'
import type { Picture } from '../views/vocabulary'
import { SCALE } from './measures'
import { type Pixels, QUICK, renderOnce } from './render'

/** Graphics chips of old phones take pages up to this size. A larger picture gets a page for itself. */
const PAGE = 2048
/** Each picture's edge is repeated around it, so that no neighbour shines through when it is drawn scaled. */
const EDGE = 1
const GAP = 1

const remembered = rememberedBy('tools/atlas/atlas.ts')

export interface Atlas {
  /** File names of the pages. */
  pages: string[]
  pictures: Record<string, PictureEntry>
}

/** Draws pictures, packs them onto pages and writes those beside each other. Each group has pages of its own, in order. */
export async function writeAtlas(
  pictures: ReadonlyMap<string, Picture>,
  folder: string,
  name: string,
  groupOf: (id: string, picture: Picture) => number = () => 0,
): Promise<Atlas> {
  const entries = await few([...pictures], async ([id, picture]) => ({
    id,
    picture,
    pixels: await renderOnce(picture, picture.soft ?? SCALE),
  }))
  const atlas: Atlas = { pages: [], pictures: {} }
  const groups = entries.map(({ id, picture }) => groupOf(id, picture))
  const pages = [...new Set(groups)]
    .sort()
    .flatMap(group => packPages(entries.filter((_, i) => groups[i] === group)))
  const written = pages.map(async ({ pixels, placed }, page) => {
    for (const { box, entry } of placed) {
      const { width, height, grid, soft } = entry.picture
      const special = { ...(grid && { grid }), ...(soft && { scale: soft }) }
      atlas.pictures[entry.id] = { page, box, size: [width, height], ...special }
    }
    atlas.pages[page] = `${name}_atlas0${page ? `_${page}` : ''}.png`
    const drawn = placed.map(({ box, entry }) => [box, digest(entry.picture.svg)])
    await writeFile(`${folder}/${atlas.pages[page]}`, await remembered(drawn, () => encode(pixels)))
  })
  await Promise.all(written)
  return atlas
}

export interface Page<T> {
  pixels: Pixels
  placed: { box: PictureEntry['box']; entry: T }[]
}

/** Puts pictures on as few pages as hold them. The longest go first, which leaves the least room empty. */
export function packPages<T extends { pixels: Pixels }>(entries: readonly T[]): Page<T>[] {
  const packer = new MaxRectsPacker(PAGE, PAGE, GAP, {
    smart: true,
    pot: false,
    square: false,
    allowRotation: false,
  })
  const longest = ({ pixels }: T): number => Math.max(pixels.width, pixels.height)
  for (const entry of entries.toSorted((a, b) => longest(b) - longest(a)))
    packer.add(entry.pixels.width + 2 * EDGE, entry.pixels.height + 2 * EDGE, entry)
  return packer.bins.map(({ width, height, rects }) => {
    const pixels: Pixels = { width, height, data: new Uint8Array(width * height * 4) }
    const placed = rects.map(({ x, y, data: entry }): Page<T>['placed'][number] => {
      const { width, height } = entry.pixels
      copy(entry.pixels, pixels, x + EDGE, y + EDGE)
      return { box: [x + EDGE, y + EDGE, width, height], entry }
    })
    return { pixels, placed }
  })
}

/** Copies a picture onto a page, with its outermost pixels once more around it. */
function copy(from: Pixels, to: Pixels, left: number, top: number): void {
  const source = new Uint32Array(from.data.buffer, from.data.byteOffset, from.width * from.height)
  const target = new Uint32Array(to.data.buffer)
  for (let y = -EDGE; y < from.height + EDGE; y++) {
    const row = Math.min(Math.max(y, 0), from.height - 1) * from.width
    const at = (top + y) * to.width + left
    target.set(source.subarray(row, row + from.width), at)
    target[at - 1] = source[row]
    target[at + from.width] = source[row + from.width - 1]
  }
}

const encode = ({ data, width, height }: Pixels): Promise<Buffer> =>
  sharp(data, { raw: { width, height, channels: 4 } })
    .png(QUICK)
    .toBuffer()
