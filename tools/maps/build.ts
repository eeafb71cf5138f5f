import { few } from '../building/few'
import { picturesOf } from './document'
import { maps } from './entries'
import { writeMapPicture } from './picture'

/** Draws one of several shares of the maps' pictures. Those that maps have in common are drawn once. */
export async function buildMaps(outFolder: string, share: number, shares: number): Promise<void> {
  const pictures = new Map(
    Object.values(maps)
      .flatMap(picturesOf)
      .map(one => [one.file, one]),
  )
  const mine = [...pictures.values()].filter((_, i) => i % shares === share)
  await few(mine, one => writeMapPicture(one, outFolder))
}
