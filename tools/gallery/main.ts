import { mkdir, readdir, readFile, rm, writeFile } from 'node:fs/promises'
import { join } from 'node:path'
import { createServer, type Plugin, type ViteDevServer } from 'vite'
import type { PackageFile } from '../../src/uikit/format'
import { writeAtlas } from '../atlas/atlas'
import { SCALE } from '../atlas/measures'
import { openBrowser, openTab } from '../page/browser'
import { canvasPage, canvasPages } from '../page/canvasPage'
import { prepareMachine } from '../page/machine'
import { address, packageId, packageIdIn } from '../views/ids'
import { buildViews, packagesWithSources, recordOf, samplesFile } from '../views/packages'
import type { PackageSamples } from '../views/samples'
import type { Order, Result } from './page'

/**
 * Draws every view of every UI package, on each page of its main controller, through the game's own engine
 * into contact sheets: `npm run gallery [package [part of a view's name]]`. With "skeletons" in place of a package
 * it draws those, as film strips; with "heroes" or "monsters" all of them on one sheet, and their outlines on
 * another.
 */
const CONTENT = '.cache/content/resource'
const SAMPLES = '.cache/gallery/resource'
const SHEETS = 'pictures/gallery'
/** Packages drawn side by side. */
const AT_ONCE = 4

const [only, part = ''] = process.argv.slice(2)
prepareMachine()
/** What else there is to draw. */
const others: Record<string, () => Promise<unknown>> = {
  skeletons: async () => (await import('../skeletons/gallery')).drawSkeletons(SHEETS, part),
  heroes: async () => (await import('../skeletons/heroes')).drawHeroes(SHEETS),
  monsters: async () => (await import('../skeletons/monsters')).drawMonsters(SHEETS),
}
if (only in others) {
  await others[only]()
  process.exit()
}
const names = packagesWithSources()
const open = names.filter(name => !only || name === only)
if (!open.length) {
  console.error(`There is no package "${only}", but ${[...Object.keys(others), ...names].join(', ')}`)
  process.exit(1)
}
const { errors } = await buildViews()
const warnings = open.flatMap(name => recordOf(name)!.warnings)
for (const text of [...warnings.map(one => `warning: ${one}`), ...errors]) console.warn(text)

const samples = new Map<string, PackageSamples & { atlas: string[] }>()
for (const name of new Set(open.flatMap(one => [...needed(one)]))) samples.set(name, await packSamples(name))
const server = await serve()
const browser = await openBrowser()
await mkdir(SHEETS, { recursive: true })
await Promise.all(Array.from({ length: AT_ONCE }, drawOpen))
await browser.close()
await server.close()

/** Packs the pictures that only samples show into a package of their own. */
async function packSamples(name: string): Promise<PackageSamples & { atlas: string[] }> {
  const found: PackageSamples = JSON.parse(await readFile(samplesFile(name), 'utf8'))
  const gui = join(SAMPLES, 'gui')
  await mkdir(gui, { recursive: true })
  const own = `${name}_samples`
  const { pages, pictures } = await writeAtlas(new Map(Object.entries(found.pictures)), gui, own)
  const file = { id: packageId(own), name: own, atlas: pages, scale: SCALE, pictures, components: {} }
  await writeFile(join(gui, `${own}.fui`), JSON.stringify(file))
  return { ...found, atlas: pages }
}

/** The package and all whose components or pictures it shows. */
function needed(name: string, found = new Set<string>()): Set<string> {
  if (found.has(name)) return found
  found.add(name)
  const uses = Object.values(recordOf(name)?.shows ?? {})
    .flat()
    .map(packageIdIn)
  for (const other of names) if (uses.includes(packageId(other))) needed(other, found)
  return found
}

async function drawOpen(): Promise<void> {
  for (let name = open.shift(); name; name = open.shift()) await drawPackage(name)
}

async function drawPackage(name: string): Promise<void> {
  const file: PackageFile = JSON.parse(await readFile(`${CONTENT}/gui/${name}.fui`, 'utf8'))
  const packages = [...needed(name)]
  const order: Order = {
    views: Object.entries(file.components)
      .filter(([, view]) => view.name.includes(part))
      .map(([id, view]) => ({ address: address(name, id), name: view.name }))
      // Two galleries can be compared only if they have one order.
      .sort((one, other) => (one.name < other.name ? -1 : 1)),
    packages: packages.flatMap(one => [one, `${one}_samples`]).map(one => `resource/gui/${one}`),
    pages: packages
      .flatMap(one => [...(recordOf(one)?.atlas ?? []), ...samples.get(one)!.atlas])
      .map(one => `resource/gui/${one}`),
    samples: Object.assign({}, ...packages.map(one => samples.get(one)!.components)),
  }
  const { sheets, troubles } = await drawInBrowser(order)
  for (const old of await readdir(SHEETS))
    if (old.replace(/(-\d+)?\.png$/, '') === name) await rm(join(SHEETS, old))
  for (const [i, sheet] of sheets.entries()) {
    const path = `${SHEETS}/${name}${i ? `-${i + 1}` : ''}.png`
    await writeFile(path, Buffer.from(sheet, 'base64'))
    console.log(path)
  }
  for (const trouble of troubles) console.warn(`warning: ${name}: ${trouble}`)
}

async function drawInBrowser(order: Order): Promise<Result> {
  const page = await openTab(browser, { viewport: { width: 640, height: 1500 } })
  // A page that can't start would be waited for in vain.
  const failure = new Promise<never>((_, fail) => void page.on('pageerror', fail))
  await page.goto(`${server.resolvedUrls!.local[0]}${canvasPage('tools/gallery/page.ts')}`)
  await Promise.race([page.waitForFunction('window.draw'), failure])
  const result = await page.evaluate(order => window.draw(order), order)
  await page.close()
  return result
}

/** The page, as the development server makes it, and the built content beside it. */
async function serve(): Promise<ViteDevServer> {
  const content: Plugin = {
    name: 'content',
    configureServer({ middlewares }) {
      middlewares.use('/tools/gallery/resource', async (request, response) => {
        const path = decodeURI(request.url!)
        const bytes = await readFile(CONTENT + path).catch(() =>
          readFile(SAMPLES + path).catch(() => undefined),
        )
        if (!bytes) response.statusCode = 404
        response.end(bytes)
      })
    },
  }
  const server = await createServer({
    cacheDir: '.cache/gallery/vite',
    logLevel: 'error',
    plugins: [canvasPages, content],
    server: { port: 0, hmr: false, watch: null },
  })
  return server.listen()
}
