import { mkdir, writeFile } from 'node:fs/promises'
import { join } from 'node:path'
import { sheetOf } from '../atlas/sheet'
import { COLUMNS, framesOf, sheets } from './entries'

/** Draws the frames of every sheet to its file. */
export async function buildEffects(outFolder: string): Promise<void> {
  const folder = join(outFolder, 'effect')
  await mkdir(folder, { recursive: true })
  for (const [name, sheet] of Object.entries(sheets)) {
    const frames = framesOf(sheet).map(({ effect, share }) => sheet.effects[effect].draw(share))
    await writeFile(join(folder, `${name}.png`), await sheetOf(await Promise.all(frames), COLUMNS))
  }
}
