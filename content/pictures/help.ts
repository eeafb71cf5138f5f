import type { Pictures } from '../../tools/pictures'
import { icon, place } from '../art/icons'
import { gradient, picture } from '../art/svg'
import { guidePages, guidePicture, menuDrawings } from '../help'
import { settings } from '../settings'
import { theme } from '../theme'

const { green, blue, red } = theme.tints
const TAB_TINTS = [green, blue, red]

/** Two things, and below them what they come to. */
function guidePage(tab: number, [one, other, outcome]: readonly string[]) {
  const [light, body, dark] = TAB_TINTS[tab - 1]
  const disc = (x: number, y: number, r: number) =>
    `<circle cx="${x}" cy="${y}" r="${r}" fill="#fff" opacity=".35"/>`
  const parts = [
    `<defs>${gradient('ground', light, body, dark)}</defs>`,
    `<rect x="2" y="2" width="516" height="396" rx="24" fill="url(#ground)" stroke="${theme.colours.night}" stroke-width="4"/>`,
    disc(130, 100, 76) + disc(390, 100, 76) + disc(260, 292, 92),
    '<path d="M238 100h44M260 78v44M238 160l22 22l22-22" fill="none" stroke="#fff" stroke-width="12" stroke-linecap="round" stroke-linejoin="round"/>',
    place(one, 74, 44, 112) + place(other, 334, 44, 112) + place(outcome, 188, 220, 144),
  ]
  return picture(`guide-${one}-${other}-${outcome}`, 520, 400, parts.join(''))
}

export default Object.fromEntries([
  ...guidePages.map(([tab, drawings], at) => [guidePicture(at + 1), () => guidePage(tab, drawings)]),
  ...Object.entries(menuDrawings).map(([name, drawing]) => [
    `ui/icon/menu/${name}.png`,
    () => icon(drawing, 84),
  ]),
  [settings.home_notice_live_cdn_url.value, () => icon('television', 280)],
]) satisfies Pictures
