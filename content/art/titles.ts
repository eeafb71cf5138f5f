import type { Picture } from '#views'
import { theme } from '../theme'
import { type Face, lengthOf, letters } from './letters'
import { gradient, picture } from './svg'

const { colours, tints } = theme

const gold = `<defs>${gradient('gold', '#fff6c9', tints.gold[0], tints.gold[1], '#f08a17')}</defs>`

/** Letters with a dark edge and a shadow below it. */
export function outlined(path: string, edge: number, fill: string): string {
  const line = (colour: string, drop: number) =>
    `<path d="${path}" fill="${colour}" stroke="${colour}" stroke-width="${2 * edge}" stroke-linejoin="round" transform="translate(0 ${drop})"/>`
  return `${line(colours.nightDeep, edge / 2)}${line(colours.night, 0)}<path d="${path}" fill="${fill}"/>`
}

/** A word as a picture, for titles that tables name: golden letters, or white ones for coloured ground. */
export function title(text: string, size = 40, face?: Face, fill: 'gold' | 'white' = 'gold'): Picture {
  const edge = Math.ceil(size / 8)
  let path = ''
  let end = edge
  // In the Chinese face a 5 looks like an S.
  for (const part of text.match(/\d+|\D+/g) ?? []) {
    const own = /\d/.test(part) ? 'latin' : face
    path += letters(part, end, size, size, { face: own })
    end += lengthOf(part, size, own)
  }
  const width = Math.ceil(end) + edge
  const body =
    fill === 'gold' ? gold + outlined(path, edge, 'url(#gold)') : outlined(path, edge, colours.white)
  return picture(`title-${text}-${size}-${fill}`, width, Math.ceil(size * 1.3), body)
}

/**
 * The game's name in the middle of `x`, with its foot at `y`: large for whoever reads it, and below in the other language.
 */
export function gameName(x: number, y: number, face: Face = 'chinese'): string {
  const isChinese = face === 'chinese'
  const chinese = letters('英雄塔防', x, isChinese ? y : y + 54, isChinese ? 132 : 42, { middle: true })
  const latin = letters('HERO TOWERS', x, isChinese ? y + 52 : y, isChinese ? 40 : 88, {
    face: 'latin',
    middle: true,
  })
  const [name, below] = isChinese ? [chinese, latin] : [latin, chinese]
  return gold + outlined(name, 11, 'url(#gold)') + outlined(below, 7, '#fff')
}

export const logo = (face: Face = 'chinese'): Picture =>
  picture(`logo-${face}`, 440, 160, `<g transform="scale(.76)">${gameName(290, 124, face)}</g>`)

/** A title under its address in "__wordDynamics/", and in the English folder beside it. */
export const wordPictures = (address: string, { ch, en }: { ch: string; en: string }, fill?: 'white') =>
  [
    [address, () => title(ch, 48, undefined, fill)],
    [address.replace('__wordDynamics/', '__wordDynamics_en/'), () => title(en, 44, 'latin', fill)],
  ] as const
