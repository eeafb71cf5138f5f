import { mkdir, writeFile } from 'node:fs/promises'
import { join } from 'node:path'
import sharp from 'sharp'
import { apart, picture } from '../../content/art/svg'
import { allHeroes } from '../../content/heroes'
import { hero } from '../../content/skeletons/hero'
import type { HeroLook } from '../../content/skeletons/heroes'
import { atRest } from '../../content/skeletons/standing'
import { render } from '../atlas/render'
import { few } from '../building/few'

/** Twice as large as in a battle, so that a figure is about 100 pixels high. */
const CELL = { width: 170, height: 160 }
const COLUMNS = 10
const LABEL = 22

/**
 * Draws all heroes on one sheet, and their outlines on another: a hero is finished when who knows the first sheet can name it
 * on the second.
 */
export async function drawHeroes(sheets: string): Promise<void> {
  await mkdir(sheets, { recursive: true })
  const names = allHeroes.map(({ called: [, en] }) => en)
  const looks = allHeroes.map(({ id, look }) => ({ id, ...look }))
  for (const [name, figures] of Object.entries({
    heroes: await few(looks, look => figureOf(look, 2)),
    outlines: await few(looks, async look => outline(await figureOf(look, 1))),
  })) {
    const path = join(sheets, `${name}.png`)
    await writeFile(path, await sheetOf(figures, names))
    console.log(path)
  }
}

export interface Figure {
  width: number
  height: number
  data: Uint8Array
}

/** At rest, without its shadow. */
export function figureOf(look: HeroLook, scale: number): Promise<Figure> {
  const { shadow, ...parts } = hero(look).parts
  const drawing = atRest({ shadow: {}, ...parts }, 'figure')
  const { width, height } = CELL
  return render(
    picture(
      '',
      width,
      height,
      `<g transform="translate(${width / 2} ${height - 18})">${apart(drawing, 'one')}</g>`,
    ),
    scale,
  )
}

export const outline = ({ width, height, data }: Figure): Figure => ({
  width,
  height,
  data: data.map((value, i) => (i % 4 === 3 ? value : 0)),
})

/** Side by side, with a name or number below each. */
export async function sheetOf(figures: readonly Figure[], labels: readonly string[], columns = COLUMNS) {
  const [{ width, height }] = figures
  const down = height + LABEL
  const layers = figures.map(({ data }, i) => ({
    input: data as Buffer,
    raw: { width, height, channels: 4 as const },
    left: (i % columns) * width,
    top: Math.floor(i / columns) * down,
  }))
  const texts = labels.map((label, i) => {
    const [x, y] = [((i % columns) + 0.5) * width, (Math.floor(i / columns) + 1) * down - 6]
    return `<text x="${x}" y="${y}" text-anchor="middle" font-family="sans-serif" font-size="18">${label}</text>`
  })
  const size = { width: columns * width, height: Math.ceil(figures.length / columns) * down }
  const names = `<svg width="${size.width}" height="${size.height}">${texts.join('')}</svg>`
  return sharp({ create: { ...size, channels: 3, background: '#fff' } })
    .composite([...layers, { input: Buffer.from(names), left: 0, top: 0 }])
    .png()
    .toBuffer()
}
