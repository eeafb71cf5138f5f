import { byName } from '../building/byName'
import { documentOf } from './document'
import type { MapSource } from './map'

/** Every map of `content/maps/` by its name. */
export const maps: Readonly<Record<string, MapSource>> = byName(
  import.meta.glob('../../content/maps/*.ts', { eager: true, import: 'default' }),
)

/** What the game's configuration has of them: "meadow.tmx". */
export const mapEntries = (): Record<string, unknown> =>
  Object.fromEntries(Object.entries(maps).map(([name, map]) => [`${name}.tmx`, documentOf(map)]))
