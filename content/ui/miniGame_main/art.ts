import { scattered } from '../../art/battlefield'
import { place } from '../../art/icons'
import { darker, gradient, lighter, picture } from '../../art/svg'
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

/** Behind the towers, in the first light; they stand on its lawn. */
export const dawnHills = () =>
  picture(
    'tower-hills',
    640,
    420,
    `<defs>${gradient('far', '#d98fc0', '#b678b8')}${gradient('near', '#8f6fb0', '#6d6aa0')}${gradient('lawn', '#7cc860', '#3d8350')}</defs>
    <circle cx="150" cy="120" r="64" fill="#fff3c4" fill-opacity=".9"/><circle cx="150" cy="120" r="100" fill="#fff3c4" fill-opacity=".25"/>
    <path d="M0 190L90 110L170 180L270 90L380 190L480 130L640 210V420H0z" fill="url(#far)" stroke="#d98fc0" stroke-width="12" stroke-linejoin="round"/>
    <path d="M0 250Q160 170 330 240T640 220V420H0z" fill="url(#near)"/>
    ${place('evergreen-tree', 270, 196, 80)}${place('evergreen-tree', 322, 222, 58)}
    <path d="M0 300Q320 280 640 300V420H0z" fill="url(#lawn)"/>`,
  )

const GRASS = '#6cc061'
const SAND = '#efd6a2'

/** A stretch of the road between two meadows. It repeats. */
export function road() {
  const [width, height] = [640, 320]
  const pebbles = scattered(20, { x: 54, y: 8, width: 532, height: 304 }).map(
    ([x, y], i) =>
      `<ellipse cx="${x}" cy="${y}" rx="${5 + (i % 3) * 2}" ry="${3 + (i % 2)}" fill="${darker(SAND, 0.1)}"/>`,
  )
  const marks = [137, 320, 503].flatMap(x => [70, 230].map(y => `M${x - 12} ${y}l12 10 12-10`))
  const tufts = [12, 92, 180, 262].flatMap(y =>
    [14, 622].map(x => `M${x} ${y + 18}l-5-11m5 11v-14m0 14l5-11`),
  )
  return picture(
    'roll-road',
    width,
    height,
    [
      `<rect width="${width}" height="${height}" fill="${GRASS}"/>`,
      `<rect x="28" width="584" height="${height}" fill="${darker(GRASS, 0.28)}"/>`,
      `<rect x="34" width="572" height="${height}" fill="${darker(SAND, 0.22)}"/><rect x="40" width="560" height="${height}" fill="${SAND}"/>`,
      ...pebbles,
      `<path d="${marks.join('')}" fill="none" stroke="${darker(SAND, 0.16)}" stroke-width="8" stroke-linecap="round" stroke-linejoin="round"/>`,
      `<path d="${tufts.join('')}" fill="none" stroke="${darker(GRASS, 0.22)}" stroke-width="3" stroke-linecap="round"/>`,
    ].join(''),
  )
}

/** What the hero guards: whoever passes it has won. */
export function wall() {
  const stones = Array.from({ length: 13 }, (_, i) => {
    const x = 4 + i * 44.6
    return `<rect x="${x}" y="2" width="36" height="26" rx="6" fill="#f1e9dc" ${OUTLINE}/>`
  })
  return picture(
    'roll-wall',
    584,
    46,
    `${stones.join('')}<rect x="2" y="18" width="580" height="24" rx="6" fill="#d9cfd0" ${OUTLINE}/><rect x="6" y="21" width="572" height="5" rx="2" fill="#fff" fill-opacity=".6"/>`,
  )
}
