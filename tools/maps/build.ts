import { picturesOf } from './document'
import { maps } from './entries'
import { writeMapPicture } from './picture'

/** Draws the pictures of all maps. */
export async function buildMaps(outFolder: string): Promise<void> {
  await Promise.all(
    Object.values(maps)
      .flatMap(picturesOf)
      .map(one => writeMapPicture(one, outFolder)),
  )
}
