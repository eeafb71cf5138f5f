import type { Picture } from '#views'
import { type Quality, type Tint, theme } from '../theme'
import { beamPath, beamsOfLight, darker, gradient, inset, lighter, picture, rect, sheen } from './svg'

/** What lies under and over the pieces of a board. */

const { colours, tints, cell } = theme
const square = { x: 0, y: 0, width: cell.size, height: cell.size, radius: cell.radius }

/** A piece stands on the colour of its hero's card. */
export function piecePlate(quality: Quality): Picture {
  const colour = theme.quality[quality]
  const face = { ...inset(square, 2.5), height: cell.size - 10 }
  const body = [
    `<defs>${gradient('plate', lighter(colour, 0.62), lighter(colour, 0.18))}</defs>`,
    rect(square, darker(colour, 0.42)),
    rect(face, 'url(#plate)'),
  ]
  return picture(`piece-plate-${quality}`, cell.size, cell.size, body.join(''))
}

const MIDDLE = cell.size / 2

/** Light on a plate, behind who stands there. */
const onPlate = (key: string, drawing: string): Picture => {
  const inPlate = `<clipPath id="in">${rect({ ...inset(square, 3.5), height: cell.size - 12 }, '#fff')}</clipPath>`
  const body = `<defs>${inPlate}</defs><g clip-path="url(#in)">${drawing}</g>`
  return { ...picture(key, cell.size, cell.size, body), soft: 1 }
}

export const plateBeams = (): Picture => onPlate('plate-beams', beamsOfLight(MIDDLE, MIDDLE, 80, 1))

/** For a piece that has no equal. Between its beams the card's colour stays, in dusk. */
export const plateSun = (): Picture => {
  const light = (id: string, stops: readonly (readonly [at: number, colour: string, opacity: number])[]) =>
    `<radialGradient id="${id}" gradientUnits="userSpaceOnUse" cx="${MIDDLE}" cy="${MIDDLE}" r="62">${stops
      .map(
        ([at, colour, opacity]) => `<stop offset="${at}" stop-color="${colour}" stop-opacity="${opacity}"/>`,
      )
      .join('')}</radialGradient>`
  const [pale, gold] = tints.gold
  const dusk = light('dusk', [
    [0.2, colours.nightDeep, 0],
    [0.75, colours.nightDeep, 0.6],
  ])
  const sun = light('sun', [
    [0.3, colours.white, 1],
    [0.6, pale, 1],
    [1, gold, 1],
  ])
  const beams = `<path d="${beamPath(MIDDLE, MIDDLE, 70, 10)}" fill="url(#sun)"/>`
  return onPlate('plate-sun', `<defs>${dusk}${sun}</defs>${rect(square, 'url(#dusk)')}${beams}`)
}

/** Light, body and edge. */
type Metal = readonly [string, string, string]
const SILVER: Metal = [colours.white, colours.line, colours.inkSoft]

const EDGE = MIDDLE - 3.5
const CORNER = `M${-EDGE}-18V-27Q${-EDGE} ${-EDGE}-27 ${-EDGE}H-18`
const AROUND = `M${-EDGE} 0V-27Q${-EDGE} ${-EDGE}-27 ${-EDGE}H0`
const JEWEL = 'M-36.5-45-28-36.5-36.5-28-45-36.5z'

/** Drawn as its upper left quarter, and the same in the other corners. */
const rimOf = (key: string, [light, body, edge]: Metal, quarter: string, jewel = ''): Picture => {
  const line = (colour: string, width: number) =>
    `<path d="${quarter}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round"/>`
  const layers = [line(colours.night, 9), line(edge, 6.5), line(body, 5), line(light, 2), jewel]
  const turned = (layer: string) =>
    [1, -1].flatMap(x =>
      [1, -1].map(y => `<g transform="translate(${MIDDLE} ${MIDDLE}) scale(${x} ${y})">${layer}</g>`),
    )
  return picture(`plate-rim-${key}`, cell.size, cell.size, layers.flatMap(turned).join(''))
}

const [, ruby] = tints.red

/** What frames a plate: the more stars, the more metal. */
export const plateRims = {
  corners: rimOf('corners', SILVER, CORNER),
  silver: rimOf('silver', SILVER, AROUND),
  gold: rimOf('gold', tints.gold, AROUND),
  jewels: rimOf(
    'jewels',
    tints.gold,
    AROUND,
    `<path d="${JEWEL}" fill="${ruby}" stroke="${colours.night}" stroke-width="2.5" stroke-linejoin="round"/><path d="M-36.5-42-31-36.5H-42z" fill="${lighter(ruby, 0.5)}"/>`,
  ),
}

/** Around a square on which the carried piece may be dropped. */
export function squareLight(colour: string): Picture {
  const size = cell.size + 16
  const rim = (width: number, stroke: string, opacity: number) =>
    `<rect x="9" y="9" width="${size - 18}" height="${size - 18}" rx="${cell.radius}" fill="none" stroke="${stroke}" stroke-opacity="${opacity}" stroke-width="${width}"/>`
  const inside = rect({ ...square, x: 8, y: 8 }, lighter(colour, 0.6), 0.92)
  const body = inside + rim(17, colour, 0.3) + rim(10, colour, 1) + rim(4, colours.white, 1)
  return picture(`square-light-${colour}`, size, size, body)
}

/** Each merge level has a colour, so that pairs are found without counting. */
const LEVEL_TINTS: readonly Tint[] = ['navy', 'green', 'blue', 'purple', 'gold', 'red', 'red']
export const MERGE_LEVELS = LEVEL_TINTS.length
export const BADGE = { width: 92, height: 26 }

const STAR = 'M0-8 2.5-3 8-2.3 4 1.6 5 7.2 0 4.5-5 7.2-4 1.6-8-2.3-2.5-3z'

/** As many stars as the level, low enough for the feet of who stands above them, and a disc for its number. */
export function levelBadge(level: number): Picture {
  const [top, body, lip] = tints[LEVEL_TINTS[level - 1]]
  const middle = BADGE.height / 2
  const step = Math.min(12, 50 / (level - 1))
  const band = { x: 8, y: middle - 7, width: 33 + step * (level - 1), height: 16, radius: 8 }
  const stars = Array.from(
    { length: level },
    (_, i) =>
      `<path d="${STAR}" transform="translate(${33 + i * step} ${middle + 1}) scale(.74)" fill="${level === MERGE_LEVELS ? tints.gold[0] : colours.white}" stroke="${lip}" stroke-width="3" stroke-linejoin="round" paint-order="stroke"/>`,
  )
  const disc = (radius: number, fill: string) =>
    `<circle cx="${middle}" cy="${middle}" r="${radius}" fill="${fill}"/>`
  const drawing = [
    `<defs>${gradient('band', top, body)}${sheen('gloss', 0.35, 0)}</defs>`,
    rect(band, colours.night),
    rect(inset(band, 2), 'url(#band)'),
    ...stars,
    disc(13, colours.night) + disc(11, lip) + disc(11, 'url(#gloss)'),
  ]
  return picture(`level-badge-${level}`, BADGE.width, BADGE.height, drawing.join(''))
}

/** One moment of the streaks that run along a path to the right; `share` of their way, 0 to 1. */
export function streaks(share: number): Picture {
  const chevrons = [0, 1, 2].map(i => {
    const along = (i + share) / 3
    const line = `d="M${6 + along * 44} 8l10 12-10 12" fill="none" stroke-linecap="round" stroke-linejoin="round"`
    return `<g opacity="${Math.sin(along * Math.PI).toFixed(2)}"><path ${line} stroke="${tints.red[2]}" stroke-width="9"/><path ${line} stroke="${tints.gold[0]}" stroke-width="5"/></g>`
  })
  return picture(`streaks-${share}`, 66, 40, chevrons.join(''))
}

/** One moment of an arrow that bobs over a square. */
export function bobbingArrow(share: number): Picture {
  const y = (4 - 4 * Math.cos(share * 2 * Math.PI)).toFixed(1)
  const arrow = `<path d="M23 42 5 22H15V5H31V22H41z" transform="translate(0 ${y})" fill="${tints.gold[0]}" stroke="${colours.night}" stroke-width="4" stroke-linejoin="round"/>`
  return picture(`bobbing-arrow-${share}`, 46, 54, arrow)
}
