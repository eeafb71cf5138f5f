import type { Picture } from '#views'
import { theme } from '../theme'
import { darker, gradient, lighter, picture } from './svg'

// A chest stands on 0, 0 and is 180 wide and 150 high. Its pieces are apart, so that a skeleton can open it.

export interface ChestLook {
  readonly wood: string
  readonly metal: string
  readonly gem: string
}

export const chestLooks = {
  wooden: { wood: '#b9733a', metal: '#8d9bb5', gem: '#dfe8f8' },
  battle: { wood: '#35a873', metal: '#d5deef', gem: '#ffd23e' },
  silver: { wood: '#4f86e0', metal: '#e3ebfa', gem: '#7fe3ff' },
  golden: { wood: '#e8862a', metal: '#ffd94a', gem: '#ff4d6d' },
  magic: { wood: '#8f45e0', metal: '#ffc6f2', gem: '#5ff0e0' },
  legend: { wood: '#e23d4f', metal: '#ffd94a', gem: '#5fd0ff' },
  diamond: { wood: '#27c3e8', metal: '#ffffff', gem: '#c98bff' },
  royal: { wood: '#2b3a86', metal: '#ffd94a', gem: '#ff4d6d' },
} satisfies Record<string, ChestLook>

export type ChestName = keyof typeof chestLooks

const EDGE = `stroke="${theme.colours.night}" stroke-width="5" stroke-linejoin="round"`

const paints = ({ wood, metal }: ChestLook): string =>
  `<defs>${gradient('wood', lighter(wood, 0.25), wood, darker(wood, 0.25))}${gradient('metal', lighter(metal, 0.5), metal, darker(metal, 0.25))}</defs>`

const fitting = (x: number, y: number, width: number, height: number): string =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="6" fill="url(#metal)" ${EDGE}/>`

const rivets = (y: number, { metal }: ChestLook): string =>
  [-68, 68].map(x => `<circle cx="${x}" cy="${y}" r="3.5" fill="${darker(metal, 0.45)}"/>`).join('')

export const chestBody = (look: ChestLook): string =>
  [
    paints(look),
    `<path d="M-80-78H80L75-4H-75z" fill="url(#wood)" ${EDGE}/>`,
    `<path d="M-60-50H60M-60-28H60" stroke="${darker(look.wood, 0.35)}" stroke-width="3"/>`,
    fitting(-81, -78, 26, 76) + fitting(55, -78, 26, 76) + fitting(-86, -82, 172, 18),
    rivets(-48, look) + rivets(-18, look),
  ].join('')

export const chestLid = (look: ChestLook): string =>
  [
    paints(look),
    `<path d="M-80-88C-82-126-66-144-44-144H44C66-144 82-126 80-88z" fill="url(#wood)" ${EDGE}/>`,
    `<path d="M-56-116H56" stroke="${darker(look.wood, 0.3)}" stroke-width="3"/>`,
    '<rect x="-36" y="-137" width="72" height="10" rx="5" fill="#fff" fill-opacity=".35"/>',
    ...[-1, 1].map(
      side =>
        `<path transform="scale(${side} 1)" d="M82-88C84-128 68-147 42-147 54-134 57-114 56-88z" fill="url(#metal)" ${EDGE}/>`,
    ),
    fitting(-86, -96, 172, 16),
    `<path d="M-23-104H23V-66C23-54 10-46 0-42-10-46-23-54-23-66z" fill="url(#metal)" ${EDGE}/>`,
    `<path d="M0-94 13-76 0-56-13-76z" fill="${look.gem}" stroke="${theme.colours.night}" stroke-width="3" stroke-linejoin="round"/>`,
    '<path d="M0-90 5-77H-9z" fill="#fff" fill-opacity=".7"/>',
  ].join('')

/** The lid from within, and the light of what lies in the chest. */
export const openLid = (look: ChestLook): string =>
  [
    paints(look),
    `<path d="M-74-98-84-168C-84-178-76-182-66-182H66C76-182 84-178 84-168L74-98z" fill="url(#metal)" ${EDGE}/>`,
    `<path d="M-62-102-69-167H69L62-102z" fill="${darker(look.wood, 0.45)}"/>`,
    `<path d="M-82-80-72-102H72L82-80z" fill="#fff3b0" ${EDGE}/>`,
  ].join('')

export const wholeChest = (name: ChestName): string =>
  chestBody(chestLooks[name]) + chestLid(chestLooks[name])

export const chestPicture = (name: ChestName, size = 128): Picture =>
  picture(
    `chest-${name}-${size}`,
    size,
    size,
    `<g transform="scale(${size / 184}) translate(92 166)">${wholeChest(name)}</g>`,
  )

/** The place of a chest that is still to be won. */
export const chestShade = (): Picture =>
  picture(
    'chest-shade',
    72,
    72,
    `<g transform="scale(${72 / 184}) translate(92 166)" fill="#fff"><path d="M-84-92C-84-130-66-147-44-147H44C66-147 84-130 84-92z"/><path d="M-86-82H86V-64H80L75-2H-75L-80-64H-86z"/></g>`,
  )
