import { mkdir, writeFile } from 'node:fs/promises'
import { join } from 'node:path'
import { afterBattle, beforeHome, shared, withLargePictures } from '../../content/ui/theme/shared'
import type { ComponentEntry, PackageFile } from '../../src/uikit/format'
import { writeAtlas } from '../atlas/atlas'
import { isStretched, SCALE } from '../atlas/measures'
import { CONTENT } from '../building/jobs'
import { load } from '../building/sources'
import { classesOf, type ViewName } from './classes'
import { addressOfSource, Compiler } from './compile'
import { Findings } from './findings'
import { address, BATTLE, CLASSES, COMMON, hash, itemIdIn, packageId, pictureId, WITH_STAGES } from './ids'
import { Pictures } from './pictures'
import { type PackageSamples, samplesOf } from './samples'
import { takeIn } from './sources'
import type { ComponentSource, Picture } from './vocabulary'

/** A picture with more is a large one: whoever shows a page has all of it in the graphics chip. */
const MOST_POINTS = 10_000

export interface Built {
  findings: Findings
  file: PackageFile
  samples: PackageSamples
  /** Keys of the words that its texts show. */
  words: string[]
  /** Item ids of the pictures that it takes from the common package. */
  borrowed: string[]
  /** By address of its components: those of components and foreign pictures that they show. */
  shows: Record<string, string[]>
  /** Addresses of those that are opened by themselves. */
  screens: string[]
  /** By source: all that matters of a component to those who use it. */
  faces: Record<string, string>
}

export interface Task {
  name: string
  /** Its sources, and those of all components that they use. */
  own: string[]
  used: string[]
  /** The folder that stands for the project's root. */
  out: string
  /** Item ids of the pictures of the common package. */
  common: string[]
}

/**
 * Compiles a package; writes package file, atlas pages and classes. What is wrong with one view keeps no other
 * from being written.
 */
export async function buildPackage({ name, own, used, out, common }: Task): Promise<Built> {
  const findings = new Findings()
  const names = new Map<string, ViewName>()
  const sources = new Map<string, ComponentSource>()
  const paths = [...own, ...used]
  const loaded = await Promise.all(paths.map(path => viewIn(path, findings)))
  for (const [i, path] of paths.entries()) {
    const source = loaded[i]
    if (!source) continue
    const [, , packageName, file] = path.split('/')
    names.set(addressOfSource(source)!, { packageName, name: file.slice(0, -4) })
    if (own.includes(path)) sources.set(path, source)
  }
  const pictures = new Pictures(name, { packageName: COMMON, ids: new Set(common) })
  const words = new Set<string>()
  const components: Record<string, ComponentEntry> = {}
  const faces: Record<string, string> = {}
  for (const [path, source] of sources) {
    findings.file = path
    const url = addressOfSource(source)!
    const view = findings.guard(() =>
      new Compiler(source, pictures, findings, words).compile(names.get(url)!.name),
    )
    if (!view) continue
    components[itemIdIn(url)] = view
    faces[path] = faceOf(view, url)
  }
  if (name === COMMON) for (const picture of shared) pictures.address(picture)
  const file: PackageFile = { id: packageId(name), name, atlas: [], scale: SCALE, pictures: {}, components }
  // A view that fails must not hide why.
  const samples = findings.guard(() => samplesOf(name, sources, pictures, findings)) ?? {
    components: {},
    pictures: {},
  }
  await write(file, pictures, out, url => names.get(url)!)
  const borrowed = [...pictures.borrowed]
  const screens = [...names].flatMap(([url, view]) =>
    view.packageName === name && view.name.startsWith('View') ? url : [],
  )
  return { findings, file, samples, words: [...words], borrowed, shows: shownBy(file), screens, faces }
}

/** Its address, size and pages, and the title that others may give it: what it looks like inside is its own affair. */
function faceOf({ type, size, controllers, children }: ComponentEntry, url: string): string {
  const title = children.find(child => child.name === 'title')
  return hash(JSON.stringify([url, type, size, controllers, title]), 12)
}

async function viewIn(path: string, findings: Findings): Promise<ComponentSource | undefined> {
  const module = await load(path).catch((error: Error) => error)
  // Others are loading at the same time.
  findings.file = path
  if (module instanceof Error) return findings.failed(module)
  const source = takeIn(path, module)
  if (!source) findings.error('exports no component of its name')
  return source
}

async function write(
  file: PackageFile,
  pictures: Pictures,
  out: string,
  viewAt: (url: string) => ViewName,
): Promise<void> {
  const gui = join(out, CONTENT, 'resource/gui')
  await mkdir(gui, { recursive: true })
  await mkdir(join(out, CLASSES), { recursive: true })
  const atlas = await writeAtlas(pictures.own, gui, file.name, groupsOf(file))
  file.atlas = atlas.pages
  file.pictures = atlas.pictures
  await writeFile(join(gui, `${file.name}.fui`), JSON.stringify(file))
  await writeFile(join(out, CLASSES, `${file.name}.ts`), classesOf(file, viewAt))
}

/**
 * On which of a package's pages a picture lies: what shows first; what is stretched, and so has to stay exact; what may show
 * anywhere; and large ones, which few views show, by what shows them.
 */
function groupsOf(file: PackageFile): (id: string, picture: Picture) => number {
  const early = earlyIn(file)
  const isCommon = file.name === COMMON
  const large = withLargePictures.map(names => shownIn(file, isCommon ? names : []))
  return (id, picture) => {
    const isEarly = !early || early.has(address(file.name, id))
    // The title waits for one page.
    if (isStretched(picture) && !(isCommon && isEarly)) return 1
    if (isEarly) return 0
    if (!isCommon || picture.width * picture.height <= MOST_POINTS) return 2
    return 4 + large.findIndex(shown => shown.has(address(file.name, id)))
  }
}

/** The addresses of what shows first, if a package has a page for that. */
function earlyIn(file: PackageFile): Set<string> | undefined {
  const views = Object.values(file.components).map(({ name }) => name)
  const shownFirst = views.filter(view => !afterBattle.test(view))
  if (file.name === BATTLE) return shownIn(file, shownFirst)
  if (file.name !== COMMON) return undefined
  const early = shownIn(file, beforeHome.components)
  for (const { key } of beforeHome.pictures) early.add(address(COMMON, pictureId(key)))
  return early
}

/** Own pictures count only where not every view needs all pages. */
function shownBy({ id, name, components, pictures }: PackageFile): Record<string, string[]> {
  const own = new Set(
    WITH_STAGES.includes(name) ? [] : Object.keys(pictures).map(item => `ui://${id}${item}`),
  )
  return Object.fromEntries(
    Object.entries(components).map(([item, component]) => [
      `ui://${id}${item}`,
      addressesIn(component).filter(address => !own.has(address)),
    ]),
  )
}

const addressesIn = (component: ComponentEntry | undefined): string[] => [
  ...new Set(JSON.stringify(component ?? '').match(/ui:\/\/\w{8}\w+/g)),
]

/** The addresses of all that these components of a package show, and those within them. */
function shownIn({ id, components }: PackageFile, names: readonly string[]): Set<string> {
  const items = Object.keys(components).filter(item => names.includes(components[item].name))
  const shown = new Set(items.map(item => `ui://${id}${item}`))
  // A set that grows is walked to its end.
  for (const one of shown) for (const other of addressesIn(components[itemIdIn(one)])) shown.add(other)
  return shown
}
