import type { Pictures } from '../../tools/building/pictures'
import { rays } from '../art/backgrounds'
import { place } from '../art/icons'
import { mark } from '../art/marks'
import { gradient, inside, picture } from '../art/svg'
import { scenery } from '../load/opening'
import { loadingScreens } from '../loadingScreens'
import { theme } from '../theme'

const { tints, colours } = theme

/** The castle that all loading screens lead to. */
const castle = () => picture('castle', 640, theme.tallest, scenery())

/** The castle by night, and what comes for it. */
function lair() {
  const night = [
    `<defs>${gradient('night', '#170b3a', '#3a1560', '#7a1f4e')}</defs>`,
    `<rect width="640" height="${theme.tallest}" fill="url(#night)" fill-opacity=".72"/>`,
    place('full-moon', 470, 250, 110),
    place('dragon', 30, 300, 250),
    ...[
      [40, 780, 150],
      [180, 900, 90],
      [450, 830, 150],
    ].map(([x, y, size]) => place('fire', x, y, size)),
  ]
  return picture('lair', 640, theme.tallest, scenery() + night.join(''))
}

/** The two sides of a duel, parted by a flash. */
function duel() {
  const light = (x: number, y: number) => inside(rays(colours.white, 1000), x - 500, y - 500)
  const body = [
    `<defs>${gradient('other', '#ff9a7a', tints.red[1], '#5a1430')}${gradient('own', '#2a4fc0', tints.blue[1], '#8fd0ff')}`,
    '<clipPath id="above"><path d="M0 0H640V590L0 790z"/></clipPath><clipPath id="below"><path d="M0 790L640 590V1386H0z"/></clipPath></defs>',
    `<g clip-path="url(#above)"><rect width="640" height="800" fill="url(#other)"/>${light(320, 380)}</g>`,
    `<g clip-path="url(#below)"><rect y="580" width="640" height="806" fill="url(#own)"/>${light(320, 1000)}</g>`,
    `<path d="M-10 793L300 690L280 676L650 587L340 694L362 708z" fill="${colours.white}" stroke="${tints.gold[0]}" stroke-width="6" stroke-linejoin="round"/>`,
  ]
  return picture('duel', 640, theme.tallest, body.join(''))
}

export default {
  '__dynamics/kesvo_loading.jpg': castle,
  [loadingScreens.lair.loadImg]: lair,
  '__dynamics/jc_bj.jpg': duel,
  '__dynamics/btn_yes02.png': () => mark('check', 42),
} satisfies Pictures
