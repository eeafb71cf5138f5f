import { mkdir, writeFile } from 'node:fs/promises'
import { join } from 'node:path'
import { apart, picture } from '../../content/art/svg'
import { skeletons } from '../../content/skeletons/all'
import { bosses, bossForms } from '../../content/skeletons/bosses'
import { monsters } from '../../content/skeletons/monsters'
import { atRest } from '../../content/skeletons/standing'
import { render } from '../atlas/render'
import { few } from '../building/few'
import { type Figure, outline, sheetOf } from './heroes'

/** As in a battle, where the largest boss is about 180 points high. */
const CELL = { width: 250, height: 190 }
const COLUMNS = 7

/** Draws all monsters and bosses on one sheet, and their outlines on another: each must be known by its outline alone. */
export async function drawMonsters(sheets: string): Promise<void> {
  await mkdir(sheets, { recursive: true })
  const names = Object.keys({ ...monsters, ...bosses, ...bossForms })
  const figures = await few(names, figureOf)
  for (const [name, drawn] of Object.entries({
    monsters: figures,
    'monsters-outlines': figures.map(outline),
  })) {
    const path = join(sheets, `${name}.png`)
    await writeFile(path, await sheetOf(drawn, names, COLUMNS))
    console.log(path)
  }
}

function figureOf(name: string): Promise<Figure> {
  const { parts, size = 1 } = skeletons[name]()
  const { shadow, ...rest } = parts
  const { width, height } = CELL
  const place = `translate(${width / 2} ${height - 10}) scale(${size})`
  const drawing = apart(atRest({ shadow: {}, ...rest }, 'figure'), 'one')
  return render(picture('', width, height, `<g transform="${place}">${drawing}</g>`), 1)
}
