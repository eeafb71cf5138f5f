import type { Picture } from '#views'
import { type Quality, type Tint, theme } from '../theme'
import { place } from './icons'
import { type Box, darker, type Grid, gradient, inset, lighter, mix, picture, rect, sheen } from './svg'

/** Frames that stretch: each picture is as small as its corners allow and says where they end. */

const { colours, tints } = theme

interface Raised {
  /** Outline. */
  edge: string
  outline: number
  /** Height of the darker lip below. */
  lip: number
  top: string
  body: string
  shade: string
}

/** What can be pressed or taken: dark outline, lip below, light on the upper rim. */
function raised(box: Box, look: Raised): string {
  const inner = inset(box, look.outline)
  const face = { ...inner, height: inner.height - look.lip }
  const lit = { ...face, y: face.y + 2, height: face.height - 2 }
  return [
    `<defs>${gradient('face', look.top, look.body)}</defs>`,
    rect(box, look.edge),
    rect(inner, look.shade),
    rect(face, lighter(look.top, 0.45)),
    rect(lit, 'url(#face)'),
  ].join('')
}

const raisedTint = (tint: Tint): Raised => ({
  edge: colours.night,
  outline: theme.button.outline,
  lip: theme.button.lip,
  top: tints[tint][0],
  body: tints[tint][1],
  shade: tints[tint][2],
})

export type Press = 'up' | 'down'

/** Works from 58 points of height on. Pressed, its face stands lower and its top edge is gone. */
export function button(tint: Tint, press: Press = 'up'): Picture {
  const { height, radius, gloss } = theme.button
  const width = 2 * radius + 20
  const grid: Grid = [34, 28, 23, 28]
  const look = raisedTint(tint)
  const key = `button-${tint}-${press}`
  if (press === 'down') {
    const box = { x: 0, y: 6, width, height: height - 6, radius }
    const pressed = { ...look, lip: look.lip - 6, top: look.body, body: mix(look.top, look.body, 0.6) }
    return picture(key, width, height, raised(box, pressed), grid)
  }
  const shine = { x: 10, y: 8, width: width - 20, height: 23, radius: 11.5 }
  const body = `<defs>${sheen('shine', gloss + 0.12, gloss - 0.1)}</defs>${rect(shine, 'url(#shine)')}`
  return picture(key, width, height, raised({ x: 0, y: 0, width, height, radius }, look) + body, grid)
}

/** Round buttons hold one mark. */
export function roundButton(tint: Tint, size: number, press: Press = 'up'): Picture {
  const look = { ...raisedTint(tint), lip: Math.round(size / 9) }
  const drop = press === 'down' ? look.lip - 2 : 0
  const box = { x: 0, y: drop, width: size, height: size - drop, radius: size / 2 }
  const shine = `<ellipse cx="${size / 2}" cy="${size * 0.27}" rx="${size * 0.28}" ry="${size * 0.13}" fill="#fff" fill-opacity="0.32"/>`
  const body = raised(box, { ...look, lip: look.lip - drop }) + (press === 'up' ? shine : '')
  return picture(`round-${tint}-${size}-${press}`, size, size, body)
}

/** The square or card in which an item, a head or a hero stands. */
export const cell = (quality: Quality): Picture =>
  picture(`cell-${quality}`, theme.cell.size, theme.cell.size, cellFrame(quality), [24, 22, 30, 22])

/** A whole cell with an icon in it. */
export function itemCell(name: string, quality: Quality): Picture {
  const { size } = theme.cell
  return picture(`cell-${quality}-${name}`, size, size, cellFrame(quality) + place(name, 14, 9, size - 28))
}

function cellFrame(quality: Quality): string {
  const { size, radius, outline, lip } = theme.cell
  const colour = theme.quality[quality]
  const look = {
    edge: colours.night,
    outline,
    lip,
    top: lighter(colour, 0.42),
    body: colour,
    shade: darker(colour, 0.3),
  }
  return raised({ x: 0, y: 0, width: size, height: size, radius }, look)
}

/** A cell that waits to be filled. */
export function emptyCell(): Picture {
  const { size, radius } = theme.cell
  const box = { x: 0, y: 0, width: size, height: size, radius }
  const body = [
    `<defs>${gradient('hollow', mix(colours.line, colours.inkSoft, 0.35), colours.line)}</defs>`,
    rect(box, mix(colours.line, colours.inkSoft, 0.5)),
    rect(inset(box, 3), 'url(#hollow)'),
  ].join('')
  return picture('cell-empty', size, size, body, [24, 22, 24, 22])
}

/** Wide ground for a player, in the colour of the side. */
export function banner(tint: Tint): Picture {
  const body = raised({ x: 0, y: 0, width: 72, height: 72, radius: 26 }, { ...raisedTint(tint), outline: 4 })
  return picture(`banner-${tint}`, 72, 72, body, [30, 30, 40, 30])
}

/** Light that runs over something. */
export const gleam = (width: number, height: number): Picture =>
  picture(
    `gleam-${width}-${height}`,
    width,
    height,
    `<path d="M${height / 2} 0H${width * 0.7}L${width * 0.7 - height / 2} ${height}H0zM${width * 0.8} 0H${width}L${width - height / 2} ${height}H${width * 0.8 - height / 2}z" fill="#fff" fill-opacity=".28"/>`,
  )

/**
 * White card with a lip. Lit: chosen, new or the player's own. Dull: done, or not open yet. Warm: a prize or an offer among
 * plain ones. Gold: something on it is the player's to take, and nothing else.
 */
export function card(look: 'plain' | 'lit' | 'dull' | 'warm' | 'gold' = 'plain'): Picture {
  const size = 64
  const looks: Record<typeof look, Raised> = {
    plain: card.look(colours.line, '#ffffff', colours.paper, colours.paperEdge),
    lit: card.look(tints.blue[1], '#ffffff', '#e6f0ff', '#c4dafc'),
    dull: card.look(colours.line, '#eef2fb', '#e9eef9', '#d5deef'),
    warm: card.look('#d9c9a3', '#fffdf5', '#fff5da', '#ecdfba'),
    gold: card.look(tints.gold[2], '#fff3c4', '#ffd875', tints.gold[1]),
  }
  const body = raised({ x: 0, y: 0, width: size, height: size, radius: 22 }, looks[look])
  return picture(`card-${look}`, size, size, body, [25, 25, 30, 25])
}
card.look = (edge: string, top: string, body: string, shade: string): Raised => ({
  edge,
  outline: 3,
  lip: 6,
  top,
  body,
  shade,
})

/** The sheet that pop-ups stand on, with a coloured head for the title or without one. */
export function panel(head?: Tint): Picture {
  const { radius, outline, shadow, head: headHeight } = theme.panel
  const width = 2 * radius + 16
  const height = (head ? headHeight : 0) + 2 * radius + shadow + 12
  const sheet: Box = { x: 0, y: 0, width, height: height - shadow, radius }
  const paper = inset(sheet, outline)
  const body = [
    rect({ ...sheet, y: shadow }, colours.nightDeep, 0.55),
    rect(sheet, colours.night),
    rect(paper, '#cddaf2'),
    rect({ ...paper, height: paper.height - 10 }, colours.paper),
  ]
  if (head) body.push(panelHead(paper, headHeight, head))
  return picture(`panel-${head ?? 'plain'}`, width, height, body.join(''), [
    (head ? headHeight : 0) + radius,
    radius + 4,
    radius + shadow,
    radius + 4,
  ])
}

function panelHead(paper: Box, height: number, tint: Tint): string {
  const [top, body] = tints[tint]
  const area = `M${paper.x} ${height}V${paper.y + paper.radius}a${paper.radius} ${paper.radius} 0 0 1 ${paper.radius} -${paper.radius}H${paper.x + paper.width - paper.radius}a${paper.radius} ${paper.radius} 0 0 1 ${paper.radius} ${paper.radius}V${height}z`
  return [
    `<defs>${gradient('head', top, body)}<clipPath id="area"><path d="${area}"/></clipPath></defs>`,
    `<g clip-path="url(#area)">`,
    rect({ ...paper, height: height + 60 }, lighter(top, 0.45)),
    rect({ ...paper, y: paper.y + 3, height: height + 60 }, 'url(#head)'),
    `</g>`,
    rect({ x: paper.x, y: height - 1, width: paper.width, height: 4, radius: 0 }, colours.night),
  ].join('')
}

/** Dark holder with fully round ends: amounts, times, counters. Works from 44 points of height on. */
export function capsule(): Picture {
  const box = { x: 0, y: 0, width: 50, height: 44, radius: 22 }
  const inner = inset(box, 3)
  const body = [
    rect(box, colours.nightDeep),
    rect(inner, mix(colours.bar[1], colours.night, 0.6)),
    rect({ ...inner, y: inner.y + 3, height: inner.height - 3 }, mix(colours.bar[0], colours.bar[1], 0.75)),
  ]
  return picture('capsule', box.width, box.height, body.join(''), [21, 24, 21, 24])
}

/** Sunk into the ground: behind tabs and sliders. */
export function groove(): Picture {
  const box = { x: 0, y: 0, width: 60, height: 60, radius: 24 }
  const inner = inset(box, 3)
  const body = [
    rect(box, colours.nightDeep),
    rect(inner, mix(colours.nightDeep, colours.night, 0.45)),
    rect({ ...inner, y: inner.y + 4, height: inner.height - 4 }, colours.night),
  ]
  return picture('groove', box.width, box.height, body.join(''), [28, 26, 28, 26])
}

/** Groove of a progress bar, and what fills it: the fill stands 3 points inside. */
export function barGroove(height = 34): Picture {
  const box = { x: 0, y: 0, width: height + 8, height, radius: height / 2 - 2 }
  const inner = inset(box, 3)
  const body = [
    rect(box, colours.nightDeep),
    rect(inner, colours.nightDeep),
    rect({ ...inner, y: inner.y + 3, height: inner.height - 3 }, colours.bar[1]),
  ]
  const side = height / 2
  return picture(`bar-groove-${height}`, box.width, height, body.join(''), [side - 1, side, side - 1, side])
}

export function barFill(tint: Tint, height = 28): Picture {
  const [top, body, lip] = tints[tint]
  const box = { x: 0, y: 0, width: height + 4, height, radius: height / 2 - 2 }
  const face = { ...box, height: height - 3 }
  const shine = { x: 6, y: 4, width: box.width - 12, height: height * 0.28, radius: height * 0.14 }
  const drawing = [
    `<defs>${gradient('fill', lighter(top, 0.1), body)}</defs>`,
    rect(box, lip),
    rect(face, 'url(#fill)'),
    rect(shine, '#fff', 0.35),
  ]
  const side = height / 2 - 1
  return picture(`bar-fill-${tint}-${height}`, box.width, height, drawing.join(''), [side, side, side, side])
}

/** The strip at the top of a page or below the home page. What is dropped on a red one is gone. */
export function strip(at: 'top' | 'bottom', isRed = false): Picture {
  const [light, dark] = isRed ? [tints.red[2], '#5c1420'] : colours.bar
  const box = { x: 0, y: 0, width: 8, height: 96, radius: 0 }
  const edge = at === 'top' ? 92 : 0
  const rim = at === 'top' ? 89 : 4
  const body = [
    `<defs>${gradient('strip', light, dark)}</defs>`,
    rect(box, 'url(#strip)'),
    rect({ ...box, y: rim, height: 3 }, lighter(light, 0.25), at === 'top' ? 0.25 : 0.8),
    rect({ ...box, y: edge, height: 4 }, colours.nightDeep),
  ]
  return picture(
    `strip-${at}${isRed ? '-red' : ''}`,
    8,
    96,
    body.join(''),
    at === 'top' ? [2, 0, 10, 0] : [10, 0, 2, 0],
  )
}

/** A band that fades out on both sides: in a battle, news rush in on it. */
export function band(): Picture {
  const stops = Array.from({ length: 9 }, (_, i) => {
    const stop = `stop-color="#fff" stop-opacity="${Math.sin((i / 16) * Math.PI) ** 2}"`
    return [`<stop offset="${i / 40}" ${stop}/>`, `<stop offset="${1 - i / 40}" ${stop}/>`]
  })
  const [left, right] = [0, 1].map(side => stops.map(pair => pair[side]))
  const body = [
    `<defs><linearGradient id="fade">${[...left, ...right.reverse()].join('')}</linearGradient>`,
    `<linearGradient id="band" x2="0" y2="1"><stop stop-color="${tints.blue[1]}"/><stop offset="1" stop-color="${tints.blue[2]}"/></linearGradient>`,
    `<mask id="faded"><rect width="160" height="64" fill="url(#fade)"/></mask></defs>`,
    `<g mask="url(#faded)"><rect width="160" height="64" fill="url(#band)"/>`,
    `<rect width="160" height="3" fill="${tints.gold[0]}"/><rect y="61" width="160" height="3" fill="${tints.gold[1]}"/></g>`,
  ]
  return picture('band', 160, 64, body.join(''), [4, 0, 4, 0])
}

/** Solid and outlined: short news stand on it and can be read over anything. Works from 50 points of height on. */
export function pill(): Picture {
  const box = { x: 0, y: 0, width: 56, height: 50, radius: 25 }
  const body = [
    `<defs>${gradient('pill', ...colours.bar)}</defs>`,
    rect(box, colours.nightDeep),
    rect(inset(box, 2), tints.blue[0]),
    rect(inset(box, 5), 'url(#pill)'),
  ]
  return picture('pill', box.width, box.height, body.join(''), [24, 27, 24, 27])
}

/** Lies over a picture on a white card, and rounds its corners. */
export function photoFrame(): Picture {
  const edge = `<rect x="1.5" y="1.5" width="45" height="45" rx="14.5" fill="none" stroke="${colours.line}" stroke-width="3"/>`
  const corners = `<path fill="#fff" fill-rule="evenodd" d="M0 0h48v48H0zM16 0a16 16 0 0 0-16 16v16a16 16 0 0 0 16 16h16a16 16 0 0 0 16-16V16A16 16 0 0 0 32 0z"/>`
  return picture('photo-frame', 48, 48, corners + edge, [18, 18, 18, 18])
}

/** Bubbles: something is said or explained. */
export function bubble(ground: 'dark' | 'light' = 'dark'): Picture {
  const box = { x: 0, y: 0, width: 60, height: 60, radius: 24 }
  const body =
    ground === 'dark'
      ? rect(box, colours.nightDeep, 0.86)
      : rect(box, colours.night) + rect(inset(box, 3), colours.paper)
  return picture(`bubble-${ground}`, 60, 60, body, [27, 27, 27, 27])
}

/** Flat, as only what can be pressed is raised. */
function flatPlate(key: string, colour: string, edge: string): Picture {
  const box = { x: 0, y: 0, width: 40, height: 30, radius: 11 }
  return picture(key, 40, 34, rect(box, edge) + rect(inset(box, 2), colour), [15, 16, 17, 16])
}

/** Coloured plate behind a word: ranks, marks, labels on cards. */
export const plate = (tint: Tint): Picture => flatPlate(`plate-${tint}`, tints[tint][1], tints[tint][2])

/** A button that is too low for `button`. */
export function lowButton(tint: Tint): Picture {
  const box = { x: 0, y: 0, width: 40, height: 34, radius: 12 }
  const look = { ...raisedTint(tint), lip: 4 }
  return picture(`low-button-${tint}`, 40, 34, raised(box, look), [15, 16, 17, 16])
}

export function checkBox(on = false): Picture {
  const box = { x: 0, y: 0, width: 44, height: 44, radius: 13 }
  const look = on
    ? { ...raisedTint('green'), lip: 5 }
    : { ...raisedTint('grey'), lip: 0, top: '#dbe4f5', body: colours.white, edge: colours.inkSoft }
  return picture(`check-box${on ? '-on' : ''}`, 44, 44, raised(box, look))
}

/** Gold rim around a cell that matters more than its neighbours. */
export function cellHighlight(): Picture {
  const { size, radius } = theme.cell
  const rim = (at: number, width: number, stroke: string) =>
    `<rect x="${at}" y="${at}" width="${size - 2 * at}" height="${size - 2 * at}" rx="${radius - at}" fill="none" stroke="${stroke}" stroke-width="${width}"/>`
  const body = rim(2.5, 5, tints.gold[2]) + rim(2.5, 3, tints.gold[0])
  return { ...picture('cell-highlight', size, size, body, [22, 22, 22, 22]), isMark: true }
}

/** The chosen tab of home's bar: it rises out of it, and is open below. */
export function risenTab(): Picture {
  const look = { ...raisedTint('blue'), edge: colours.nightDeep, outline: 4, lip: 0 }
  return picture(
    'risen-tab',
    64,
    140,
    raised({ x: 0, y: 0, width: 64, height: 170, radius: 26 }, look),
    [30, 30, 4, 30],
  )
}

/** Glass behind a picture that stands on a scene, so that it reads on sky and on grass. */
export const medallion = (size: number): Picture =>
  picture(
    `medallion-${size}`,
    size,
    size,
    `<defs>${gradient('glass', colours.bar[0], colours.night)}</defs><circle cx="${size / 2}" cy="${size / 2}" r="${size / 2 - 2}" fill="url(#glass)" fill-opacity=".78" stroke="#fff" stroke-opacity=".75" stroke-width="3"/>`,
  )
