import { join } from 'node:path'
import { merged } from '../content/merged'
import { pictureFile } from './atlas/pictureFile'
import type { Picture } from './views/vocabulary'

/** By the address under which settings, tables or code name them. */
export type Pictures = Readonly<Record<string, () => Picture>>

const sources = import.meta.glob<Pictures>('../content/pictures/*.ts', { eager: true, import: 'default' })

/** Draws the pictures that belong to no view: those that loaders show by address. */
export async function buildPictures(outFolder: string): Promise<void> {
  const pictures = Object.entries(merged(sources))
  await Promise.all(pictures.map(([address, draw]) => pictureFile(draw(), join(outFolder, address))))
}
