import { place } from '../../art/icons'
import { gradient, picture } from '../../art/svg'
import { theme } from '../../theme'

export const PANEL = { width: 600, height: 320 }

type Thing = Parameters<typeof place>
type Light = readonly [top: string, horizon: string, ground: string]

const DAY: Light = ['#4f9bff', '#d9f0ff', '#62b85e']
const EVENING: Light = ['#27357f', '#ff9f7a', '#39684f']
const DARK: Light = ['#12092b', '#7a1f5c', '#241a3d']
const MAGIC: Light = ['#131c4d', '#4c56c9', '#23306b']
const DAWN: Light = ['#ff9a4d', '#fff0b3', '#62b85e']

const ring = (colour: string, r: number): string =>
  `<ellipse cx="300" cy="212" rx="${r}" ry="${r / 5}" fill="${colour}" fill-opacity="0.25" stroke="${colour}" stroke-width="5"/>`
const circle = (colour: string): string =>
  `${ring(colour, 150)}${ring(colour, 112)}<path d="M188 212 150 0H450L412 212z" fill="${colour}" fill-opacity="0.2"/>`
const RIFT =
  '<path d="M310 0 262 70 300 92 250 170 292 150 282 226 356 120 316 108 368 40z" fill="#ff5ad1" stroke="#ffd9f6" stroke-width="5" stroke-linejoin="round"/>'

/** By panel: its light, what is drawn behind, and who is in it. */
// biome-ignore format: a panel a line
const STORY: Record<string, readonly [Light, string, ...Thing[]]> = {
  '1_1': [DAY, '', ['sun', 490, 16, 90], ['cloud', 40, 14, 90], ['castle', 205, 30, 190], ['man-mage', 80, 120, 116], ['woman-elf', 404, 120, 116]],
  '1_2': [EVENING, '', ['crescent-moon', 500, 20, 64], ['house-with-garden', 50, 110, 120], ['castle', 215, 54, 170], ['houses', 400, 104, 130], ['sparkles', 120, 24, 56]],
  '1_3': [DARK, RIFT, ['cloud-with-lightning', 50, 14, 120], ['bat', 420, 30, 90], ['ghost', 130, 130, 96], ['skull', 410, 140, 84]],
  '2_1': [DARK, '', ['castle', 440, 70, 140], ['fire', 480, 140, 90], ['ogre', 190, 60, 170], ['goblin', 40, 120, 110], ['bat', 350, 24, 80]],
  '2_2': [EVENING, '', ['snow-capped-mountain', 200, 30, 190], ['evergreen-tree', 20, 90, 120], ['ninja', 100, 140, 92], ['woman-elf', 470, 136, 92], ['fire', 390, 160, 70]],
  '2_3': [MAGIC, circle('#8fe9ff'), ['crystal-ball', 230, 66, 140], ['sparkles', 120, 50, 70], ['sparkles', 420, 90, 60]],
  '3_1': [MAGIC, circle('#ffe07a'), ['index-pointing-at-the-viewer', 215, 40, 170], ['glowing-star', 90, 50, 70], ['glowing-star', 450, 70, 60]],
  '3_2': [DAWN, '', ['dragon', 440, 10, 130], ['ninja', 50, 116, 120], ['woman-elf', 380, 116, 120], ['man-mage', 200, 50, 186], ['crossed-swords', 70, 16, 84]],
}

export const panelNames = Object.keys(STORY)

/** With a dark band for its sentence. */
export function storyPanel(name: string) {
  const [[top, horizon, ground], behind, ...things] = STORY[name]
  const box = 'x="3" y="3" width="594" height="314" rx="22"'
  const body = [
    `<defs>${gradient('sky', top, horizon, horizon)}<clipPath id="frame"><rect ${box}/></clipPath></defs>`,
    `<g clip-path="url(#frame)"><rect ${box} fill="url(#sky)"/>`,
    `<path d="M0 196Q150 160 310 186T600 176V320H0z" fill="${ground}"/>`,
    behind,
    ...things.map(thing => place(...thing)),
    `<rect y="238" width="600" height="82" fill="${theme.colours.nightDeep}" fill-opacity="0.85"/></g>`,
    `<rect ${box} fill="none" stroke="#fff" stroke-width="5"/>`,
  ]
  return picture(`story-${name}`, PANEL.width, PANEL.height, body.join(''))
}
