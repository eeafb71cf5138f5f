import { join } from 'node:path'
import { pathToFileURL } from 'node:url'
import { version } from '../package.json'
import { CACHE, filesIn, whenChanged } from './cache'
import { compress } from './compress'

/** All that the content server delivers, by the names under which the client asks for it. */
export const CONTENT = join(CACHE, 'content')

interface Part {
  name: string
  /** Files and folders whose change makes the part anew: sources and the tools that read them. */
  reads: readonly string[]
  /** Writes its files into `CONTENT`. Loads its tools only when called. */
  build: () => Promise<unknown>
}

const GLYPHS = 'src/modules/battle/base/render/feedback/glyphs.ts'

const parts: readonly Part[] = [
  {
    name: 'loading screen',
    reads: ['content/load', 'content/art', 'content/theme.ts', 'tools/loading.ts', 'tools/atlas'],
    build: async () => (await import('./loading')).buildLoading(join(CONTENT, 'load')),
  },
  {
    name: 'views',
    reads: [
      ...['content/ui', 'content/art', 'content/theme.ts', 'content/words.json', 'content/words'],
      ...['tools/views', 'tools/atlas', 'src/uikit/format.ts', 'src/engine/text'],
    ],
    build: buildViews,
  },
  {
    name: 'tables',
    reads: [
      ...['content', 'src/staticdata', 'src/common/scene/sceneKinds.ts', 'package.json'],
      ...['tools/tables', 'tools/maps', 'tools/effects', GLYPHS],
      ...['src/modules/homepage/areabtn/EntranceId.ts', 'src/modules/homepage/PopType.ts'],
      // Features declare their scenes.
      ...(await filesIn('src/modules')).filter(file => file.endsWith('/scenes.ts')),
    ],
    build: async () => (await import('./tables/build')).buildTables(join(CONTENT, 'resource'), version),
  },
  {
    name: 'pictures',
    reads: [
      ...['content/pictures', 'content/load', 'content/art', 'content/goods'],
      // The theme, and lists from which both rows and pictures are made.
      ...(await filesIn('content')).filter(file => /content\/\w+\.ts$/.test(file)),
      ...['tools/pictures.ts', 'tools/atlas'],
    ],
    build: async () => (await import('./pictures')).buildPictures(join(CONTENT, 'resource')),
  },
  {
    name: 'maps',
    reads: ['content/maps', 'content/art', 'content/theme.ts', 'tools/maps', 'tools/atlas'],
    build: async () => (await import('./maps/build')).buildMaps(join(CONTENT, 'resource')),
  },
  {
    name: 'effects',
    reads: ['content/effects', 'content/art', 'content/theme.ts', GLYPHS, 'tools/effects', 'tools/atlas'],
    build: async () => (await import('./effects/build')).buildEffects(join(CONTENT, 'resource')),
  },
  {
    name: 'skeletons',
    reads: [
      ...['content/skeletons', 'content/art', 'content/theme.ts'],
      ...['tools/skeletons', 'tools/atlas', 'src/engine/skeletonFormat.ts'],
    ],
    build: async () => (await import('./skeletons/build')).buildSkeletons(join(CONTENT, 'resource/bone')),
  },
  {
    name: 'sounds',
    reads: ['content/sounds', 'content/battleSounds.ts', 'tools/sounds'],
    build: async () => (await import('./sounds/build')).buildSounds(join(CONTENT, 'resource')),
  },
]

async function buildViews(): Promise<void> {
  const { errors } = await (await import('./views/packages')).buildViews(join(CONTENT, 'resource'))
  if (errors.length) throw new Error(errors.join('\n'))
}

/** Builds the parts whose sources changed. */
export async function buildContent(): Promise<void> {
  const built = await Promise.all(parts.map(({ name, reads, build }) => whenChanged(name, reads, build)))
  if (built.includes(true)) await compress(CONTENT)
}

if (process.argv[1] && import.meta.url === pathToFileURL(process.argv[1]).href) await buildContent()
