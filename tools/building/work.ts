import { join } from 'node:path'
import { buildPackageHere, packageIn } from '../views/packages'
import { digest } from './cache'
import type { Made } from './crew'
import { filesLike, keyOf } from './inputs'
import { CONTENT, make, placeOf } from './jobs'

/** All work that helpers can be given, by its names. */

export interface Job {
  name: string
  /** It is built anew when one of these changes, or anything that they import. */
  reads: readonly string[]
  /** The time zone, if what it writes depends on that. */
  zone?: string
  /** Writes its files into a folder that stands for "resource". Loads its tools only when called. */
  build: (folder: string, root: string) => Promise<unknown>
}

/** By far the most work, so several helpers share it. */
const SHARES = 4

const shared = (
  name: string,
  source: string,
  build: (folder: string, share: number) => Promise<unknown>,
): Job[] =>
  Array.from({ length: SHARES }, (_, share) => ({
    name: `${name} ${share + 1}`,
    reads: [source],
    build: folder => build(folder, share),
  }))

/** The longest first: nobody waits for them alone at the end. */
export const jobs = (): Job[] => [
  ...shared('skeletons', 'tools/skeletons/build.ts', async (folder, share) =>
    (await import('../skeletons/build')).buildSkeletons(join(folder, 'bone'), share, SHARES),
  ),
  ...shared('maps', 'tools/maps/build.ts', async (folder, share) =>
    (await import('../maps/build')).buildMaps(folder, share, SHARES),
  ),
  {
    name: 'loading screen',
    reads: ['tools/building/loading.ts'],
    build: async folder => (await import('./loading')).buildLoading(join(folder, '../load')),
  },
  {
    name: 'tables',
    reads: ['tools/tables/build.ts'],
    zone: Intl.DateTimeFormat().resolvedOptions().timeZone,
    build: async (folder, root) => (await import('../tables/build')).buildTables(root, folder),
  },
  {
    name: 'effects',
    reads: ['tools/effects/build.ts'],
    build: async folder => (await import('../effects/build')).buildEffects(folder),
  },
  ...filesLike('content/pictures/*.ts').map(source => ({
    name: source,
    reads: [source, 'tools/building/pictures.ts'],
    build: async (folder: string) => (await import('./pictures')).buildPictures(source, folder),
  })),
  ...filesLike('content/sounds/*.ts').map(source => ({
    name: source,
    reads: [source, 'tools/sounds/build.ts'],
    build: async (folder: string) => (await import('../sounds/build')).buildSounds(source, folder),
  })),
]

export const keyFor = ({ name, reads, zone = '' }: Job): string => digest([name, zone, keyOf(reads)])

/** The name by which the publishing of a job's files is given to others, and back to that job's key. */
export const publishing = (key: string): string => `published/${key}`
const keyIn = (work: string): string | undefined => /^published\/(.+)/.exec(work)?.[1]

/** Under which these are kept. */
export const publishedKey = (key: string): string => digest([key, keyOf(['tools/building/publish.ts'])])

async function publishHere(key: string): Promise<Made> {
  const { publish } = await import('./publish')
  const resource = join(placeOf(key), CONTENT, 'resource')
  return { key: await make(root => publish(resource, root).then(() => publishedKey(key))), errors: [] }
}

/** Does in this process what a name stands for: a job, the views of a package, or the publishing of either. */
export async function buildHere(work: string): Promise<Made> {
  const name = packageIn(work)
  if (name) return buildPackageHere(name)
  const made = keyIn(work)
  if (made) return publishHere(made)
  const job = jobs().find(({ name }) => name === work)!
  const key = keyFor(job)
  await make(root => job.build(join(root, CONTENT, 'resource'), root).then(() => key))
  return { key, errors: [] }
}
