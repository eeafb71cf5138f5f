import { join } from 'node:path'
import { pictureFile } from '../atlas/pictureFile'
import type { Picture } from '../views/vocabulary'
import { few } from './few'
import { load } from './sources'

/** The default export of a file in `content/pictures/`: by the address under which settings, tables or code name them. */
export type Pictures = Readonly<Record<string, () => Picture>>

interface Source {
  default: Pictures
  /** Pixels for each point, if the game itself doesn't show them. */
  scale?: number
}

/** Draws one file's pictures. They belong to no view: loaders show them by address. */
export async function buildPictures(source: string, outFolder: string): Promise<void> {
  const { default: pictures, scale } = await load<Source>(source)
  await few(Object.entries(pictures), ([address, draw]) =>
    pictureFile(draw(), join(outFolder, address), scale),
  )
}
