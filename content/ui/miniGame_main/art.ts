import { darker, lighter, picture } from '../../art/svg'
import { theme } from '../../theme'

const OUTLINE = `stroke="${theme.colours.night}" stroke-width="4" stroke-linejoin="round"`

/** A room of a tower, open towards the player. */
export const storey = (stone: string) =>
  picture(
    `storey ${stone}`,
    264,
    152,
    `<rect x="2" y="0" width="260" height="152" fill="${lighter(stone, 0.35)}" ${OUTLINE}/>
    <path d="M16 140V40Q16 8 48 8H216Q248 8 248 40V140Z" fill="${darker(stone, 0.25)}"/>
    <path d="M16 56H248M16 100H248M90 8V56M170 56V100M70 100V140" stroke="${darker(stone, 0.35)}" stroke-width="3"/>
    <rect x="2" y="138" width="260" height="12" fill="${stone}" ${OUTLINE}/>`,
  )

export const roof = () =>
  picture(
    'tower roof',
    288,
    110,
    `<path d="M4 106L144 6L284 106Z" fill="${theme.tints.red[1]}" ${OUTLINE}/>
    <path d="M144 10L60 104H14Z" fill="${theme.tints.red[0]}"/>`,
  )

export const road = () =>
  picture(
    'roll road',
    584,
    64,
    `<rect width="584" height="64" fill="#b98d57"/><rect x="10" width="564" height="64" fill="#e2c08b"/>
    <path d="M196 0V64M388 0V64" stroke="#d6b078" stroke-width="6"/>`,
  )
