import { join } from 'node:path'
import { digest } from './cache'
import type { Made } from './crew'
import { filesLike, keyOf } from './inputs'
import { CONTENT, make } from './jobs'
import { buildPackageHere, packageIn } from './views/packages'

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
const SKELETON_SHARES = 4

/** The longest first: nobody waits for them alone at the end. */
export const jobs = (): Job[] => [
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

export const keyFor = ({ name, reads, zone = '' }: Job): string => digest([name, zone, keyOf(reads)])

/** Does in this process what a name stands for: a job, or the views of a package. */
export async function buildHere(work: string): Promise<Made> {
  const name = packageIn(work)
  if (name) return buildPackageHere(name)
  const job = jobs().find(({ name }) => name === work)!
  const key = keyFor(job)
  await make(root => job.build(join(root, CONTENT, 'resource'), root).then(() => key))
  return { key, errors: [] }
}
