import { GLYPHS, INKS, type Ink } from '../../src/modules/battle/base/render/feedback/glyphs'
import { theme } from '../theme'
import { thing } from './cutout'
import { type Face, lengthOf, letters } from './letters'
import type { Draw } from './strokes'
import { gradient, rect } from './svg'

/** Writing and bars over the battlefield. These films never play: each frame is a picture of its own. */

const { colours, tints } = theme

type Shades = readonly [top: string, bottom: string]

const SHADES: Record<Ink, Shades> = {
  plain: ['#ffffff', '#ffeeb8'],
  critical: ['#ffb04a', '#ff3d34'],
  overTime: ['#ffd9f6', '#e07bff'],
  special: ['#e2fbff', '#3fc6ff'],
  energy: ['#fff3a8', tints.gold[1]],
  healing: ['#dcffc2', '#5fe04c'],
}

const written = (text: string, size: number, face: Face, shades: Shades): string => {
  const path = letters(text, 0, size * 0.34, size, { face, middle: true })
  const stroke = (paint: string, width: number, down = 0) =>
    `<path d="${path}" transform="translate(0 ${down})" fill="${paint}" stroke="${paint}" stroke-width="${width}" stroke-linejoin="round"/>`
  const bold = face === 'chinese' ? 1.4 : 0
  return `<defs>${gradient('ink', ...shades)}</defs>${stroke(colours.night, 5.5 + bold, 1.5)}${stroke(colours.night, 5.5 + bold)}${stroke('url(#ink)', bold)}`
}

const glyph =
  (ink: Ink): Draw =>
  share => {
    const sign = GLYPHS[Math.floor(share * GLYPHS.length)]
    return sign === 'e' ? thing('high-voltage', 32) : written(sign, 31, 'latin', SHADES[ink])
  }

export const glyphs = Object.fromEntries(INKS.map(ink => [ink, glyph(ink)])) as Record<Ink, Draw>

const WIDEST_WORD = 86

/** A frame for each language. */
const word =
  (chinese: string, english: string, shades: Shades): Draw =>
  share =>
    share < 0.5
      ? written(chinese, 30, 'chinese', shades)
      : written(english, Math.min(29, WIDEST_WORD / lengthOf(english, 1, 'latin')), 'latin', shades)

export const words = {
  critical: word('暴击', 'CRIT', SHADES.critical),
  job1: word('斩!', 'SLASH!', SHADES.energy),
  job2: word('轰!', 'BOOM!', SHADES.overTime),
  job3: word('嗖!', 'ZING!', SHADES.healing),
  job4: word('啪!', 'POW!', SHADES.special),
}

/** In a box of 48 by 12 points. */
const filling =
  (...shades: string[]): Draw =>
  () =>
    `<defs>${gradient('fill', ...shades)}</defs>${rect({ x: -21, y: -3, width: 42, height: 6, radius: 2.5 }, 'url(#fill)')}`

export const bars = {
  ground: (() => rect({ x: -23, y: -5, width: 46, height: 10, radius: 5 }, colours.night)) as Draw,
  lost: filling('#fff', '#fff'),
  life: filling(tints.red[0], tints.red[1]),
  shield: filling('#e2fbff', '#3fc6ff'),
}
