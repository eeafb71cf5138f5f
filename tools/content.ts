import { rm } from 'node:fs/promises'
import { dirname, join } from 'node:path'
import { pathToFileURL } from 'node:url'
import { version } from '../package.json'
import { digest, filesIn } from './cache'
import { type Made, made } from './crew'
import { filesLike, keyOf } from './inputs'
import { CONTENT, forgetOld, isMade, make, take } from './jobs'
import { resourceMap } from './publish'
import { writeFirst } from './tables/first'
import { CLASSES } from './views/ids'
import { buildPackageHere, buildViews, packageIn } from './views/packages'

export { CONTENT }

interface Job {
  name: string
  /** It is built anew when one of these changes, or anything that they import. */
  reads: readonly string[]
  /** The time zone, if what it writes depends on that. */
  zone?: string
  /** Writes its files into a folder that stands for "resource". Loads its tools only when called. */
  build: (folder: string, root: string) => Promise<unknown>
}

/** By far the most work, so several helpers share it. */
const SKELETON_SHARES = 4

/** The longest first: nobody waits for them alone at the end. */
const jobs = (): Job[] => [
  ...Array.from({ length: SKELETON_SHARES }, (_, share) => ({
    name: `skeletons ${share + 1}`,
    reads: ['tools/skeletons/build.ts'],
    build: async (folder: string) =>
      (await import('./skeletons/build')).buildSkeletons(join(folder, 'bone'), share, SKELETON_SHARES),
  })),
  {
    name: 'loading screen',
    reads: ['tools/loading.ts'],
    build: async folder => (await import('./loading')).buildLoading(join(folder, '../load')),
  },
  {
    name: 'tables',
    reads: ['tools/tables/build.ts'],
    zone: Intl.DateTimeFormat().resolvedOptions().timeZone,
    build: async (folder, root) => (await import('./tables/build')).buildTables(root, folder),
  },
  {
    name: 'maps',
    reads: ['tools/maps/build.ts'],
    build: async folder => (await import('./maps/build')).buildMaps(folder),
  },
  {
    name: 'effects',
    reads: ['tools/effects/build.ts'],
    build: async folder => (await import('./effects/build')).buildEffects(folder),
  },
  ...filesLike('content/pictures/*.ts').map(source => ({
    name: source,
    reads: [source, 'tools/pictures.ts'],
    build: async (folder: string) => (await import('./pictures')).buildPictures(source, folder),
  })),
  ...filesLike('content/sounds/*.ts').map(source => ({
    name: source,
    reads: [source, 'tools/sounds/build.ts'],
    build: async (folder: string) => (await import('./sounds/build')).buildSounds(source, folder),
  })),
]

const keyFor = ({ name, reads, zone = '' }: Job): string => digest([name, zone, keyOf(reads)])

async function bring(job: Job): Promise<string[]> {
  const key = keyFor(job)
  return take(job.name, isMade(key) ? key : (await made(job.name)).key)
}

/** Does in this process what a name stands for: a job, or the views of a package. */
export async function buildHere(work: string): Promise<Made> {
  const name = packageIn(work)
  if (name) return buildPackageHere(name)
  const job = jobs().find(({ name }) => name === work)!
  const key = keyFor(job)
  await make(root => job.build(join(root, CONTENT, 'resource'), root).then(() => key))
  return { key, errors: [] }
}

/** Builds what no work tree has built yet. What is wrong in one place keeps nothing else from being built. */
export async function buildContent(): Promise<void> {
  const errors: string[] = []
  const writers = new Map<string, string>()
  const outcome = async (name: string, files: Promise<string[]>): Promise<void> => {
    for (const file of (await files.catch(error => void errors.push(`${name}: ${error?.stack ?? error}`))) ??
      []) {
      if (writers.has(file)) errors.push(`${file} is made both by ${writers.get(file)} and by ${name}`)
      writers.set(file, name)
    }
  }
  const views = buildViews().then(built => {
    errors.push(...built.errors)
    return built.files
  })
  await Promise.all([outcome('views', views), ...jobs().map(job => outcome(job.name, bring(job)))])
  if (errors.length) throw new Error(errors.join('\n'))
  const names = await resourceMap(writers.keys())
  await outcome('first configuration', writeFirst(join(CONTENT, 'resource'), version, names))
  // Files whose sources are gone. A draft belongs to a build that runs beside this one.
  for (const file of [...(await filesIn(CONTENT)), ...(await filesIn(dirname(CLASSES)))])
    if (!writers.has(file) && !file.endsWith('.draft')) await rm(file, { force: true })
  await forgetOld()
}

if (process.argv[1] && import.meta.url === pathToFileURL(process.argv[1]).href) await buildContent()
