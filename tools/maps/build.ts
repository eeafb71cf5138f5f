import { few } from '../few'
import { picturesOf } from './document'
import { maps } from './entries'
import { writeMapPicture } from './picture'

/** Draws the pictures of all maps. */
export async function buildMaps(outFolder: string): Promise<void> {
  await few(Object.values(maps).flatMap(picturesOf), one => writeMapPicture(one, outFolder))
}
