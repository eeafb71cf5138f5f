import { mkdir, readFile, writeFile } from 'node:fs/promises'
import { basename, dirname, extname, join, relative } from 'node:path'
import type { PackageFile } from '../../src/uikit/format'
import { isStretched } from '../atlas/measures'
import { hash } from '../views/ids'
import { CACHE, digest, filesIn, writeWhole } from './cache'
import { few } from './few'
import { CONTENT } from './jobs'
import { rememberedBy } from './remembered'

// A browser asks each time whether it still has the right file, unless the file's name changes with its content.
// So every file has a second name of that kind, and the game learns these from the first configuration file.

const remembered = rememberedBy('tools/building/publish.ts')

/** Lists of published names, one for each job that made files: path below "resource/" to name below "resource/dynamic/". */
export const LISTS = join(CACHE, 'published')

/** Where the published files stand. */
export const PUBLISHED = join(CONTENT, 'resource/dynamic')

/** Folders of figures and grounds, for which 256 colours are enough: they make a quarter of the file. */
const OF_FEW_COLOURS = /^(bone|effect|map)\//
/** More effort takes half as long again, and gives files of the same size. */
const FEW_COLOURS = { palette: true, effort: 6 } as const

/** Large soft grounds are JPEG, and a third smaller so. */
const GROUND = { quality: 80, effort: 5, smartSubsample: true } as const

/** Paintings are half as large so. What gains little by it is drawn plainly, and stays exact. */
const PAINTED = { quality: 85, effort: 4, smartSubsample: true } as const
const LITTLE_GAIN = 0.85

/**
 * The small pictures that every battle shows also come together, as `Loader.loadPictures` takes them apart: on a phone's line
 * each question takes longer than such a file.
 */
const IN_EVERY_BATTLE =
  /^bone\/(born|canMerge|chick|downfall|hit|joy|landing|levelUp|lock|merge|otherKeep|ownKeep|rivalsHeart|vanishing)\.png$/
/** Each share of the skeletons has such a bundle, and gets one of pictures beside it. */
const SKELETON_BUNDLE = /^bone\/bundle_(\d)\.json$/

/**
 * Publishes all files of a `resource` folder below another root. As WebP pictures are half as large, and nobody sees a
 * difference.
 */
export async function publish(resource: string, root: string): Promise<void> {
  // Whoever publishes compresses anew.
  const files = (await filesIn(resource)).filter(file => !file.endsWith('.gz'))
  if (!files.length) return
  const folder = join(root, PUBLISHED)
  await mkdir(folder, { recursive: true })
  const stretched = await pagesThatStretch(files)
  const write = async (
    path: string,
    bytes: Buffer,
    ending: string,
  ): Promise<[path: string, name: string]> => {
    // The path counts too: two jobs may make the same bytes.
    const name = hash(path + digest(bytes.toString('latin1')), 9) + ending
    await writeFile(join(folder, name), bytes)
    return [path, name]
  }
  const small = new Map<string, Buffer>()
  const names = await few(files, async file => {
    const path = relative(resource, file)
    const [bytes, ending] = await smallest(await readFile(file), path, stretched.has(basename(file)))
    if (IN_EVERY_BATTLE.test(path)) small.set(`resource/${path}`, bytes)
    return write(path, bytes, ending)
  })
  for (const [path] of names) {
    const [, share] = SKELETON_BUNDLE.exec(path) ?? []
    if (share && small.size) names.push(await write(`bone/battle_${share}.bin`, together(small), '.bin'))
  }
  const list = JSON.stringify(Object.fromEntries(names))
  await writeWhole(join(root, LISTS, `${digest(list)}.json`), list)
}

/** A line with the size of each by its address, and then the files themselves. */
function together(files: ReadonlyMap<string, Buffer>): Buffer {
  const sorted = [...files].sort(([a], [b]) => a.localeCompare(b))
  const sizes = Object.fromEntries(sorted.map(([address, { length }]) => [address, length]))
  return Buffer.concat([Buffer.from(`${JSON.stringify(sizes)}\n`), ...sorted.map(([, bytes]) => bytes)])
}

async function pagesThatStretch(files: readonly string[]): Promise<Set<string>> {
  const packages = files.filter(file => file.endsWith('.fui'))
  const pages = packages.map(async file => {
    const { atlas, pictures }: PackageFile = JSON.parse(await readFile(file, 'utf8'))
    return Object.values(pictures).flatMap(({ grid, size: [width, height], page }) =>
      isStretched({ grid, width, height }) ? atlas[page] : [],
    )
  })
  return new Set((await Promise.all(pages)).flat())
}

async function smallest(
  bytes: Buffer,
  path: string,
  isExact: boolean,
): Promise<[bytes: Buffer, ending: string]> {
  const ending = extname(path)
  if (ending !== '.png' && ending !== '.jpg') return [bytes, ending]
  const hasFewColours = OF_FEW_COLOURS.test(path)
  const webp = await remembered([digest(bytes.toString('latin1')), hasFewColours, isExact], async () => {
    const { default: sharp } = await import('sharp')
    if (ending === '.jpg') return sharp(bytes).webp(GROUND).toBuffer()
    const drawn = hasFewColours ? await sharp(bytes).png(FEW_COLOURS).toBuffer() : bytes
    // More effort takes up to twice the time, and saves one percent.
    const exact = await sharp(drawn).webp({ nearLossless: true, quality: 40, effort: 3 }).toBuffer()
    if (hasFewColours || isExact) return exact
    const painted = await sharp(bytes).webp(PAINTED).toBuffer()
    return painted.length < LITTLE_GAIN * exact.length ? painted : exact
  })
  return webp.length < bytes.length ? [webp, '.webp'] : [bytes, ending]
}

interface MapRecord {
  n: string
  s?: string
  id?: string
}

/** By path below "resource/", the published names that the lists among these files tell. */
export async function publishedNames(files: Iterable<string>): Promise<Map<string, string>> {
  const lists = await Promise.all(
    [...files].filter(file => dirname(file).endsWith(LISTS)).map(file => readFile(file, 'utf8')),
  )
  return new Map(lists.flatMap(list => Object.entries<string>(JSON.parse(list))).sort())
}

/** The entry "resMap.xml" of these names: folders, and files that name theirs by its key. */
export function resourceMap(names: ReadonlyMap<string, string>): Record<string, MapRecord> {
  const folders = new Map<string, string>()
  const records: MapRecord[] = []
  for (const [path, id] of names) {
    const folder = `resource/${path.slice(0, -basename(path).length)}`
    if (!folders.has(folder)) folders.set(folder, String(records.push({ n: folder }) - 1))
    records.push({ n: folders.get(folder)!, s: basename(path), id })
  }
  return Object.fromEntries(records.entries())
}
