import type { Pictures } from '../../tools/building/pictures'
import { icon, place } from '../art/icons'
import { gradient, picture, rect } from '../art/svg'
import { partnerScenePicture, partners } from '../partners'
import { provincePicture, provinces } from '../provinces'

const trees = [-14, 62, 426, 504].map((x, at) =>
  place(at % 2 ? 'deciduous-tree' : 'evergreen-tree', x, 14, 124),
)

/** Around the fire, those on the left before those on the right. */
const camp: readonly (readonly [x: number, y: number, size: number])[] = [
  [150, 94, 70],
  [216, 62, 56],
  [338, 58, 62],
  [390, 82, 86],
]

/** At dusk, when they have come back from their ways. */
const glade = () => {
  const field = { x: 0, y: 0, width: 608, height: 190, radius: 0 }
  return picture(
    'partner-glade',
    field.width,
    field.height,
    [
      `<defs>${gradient('air', '#2b2f7a', '#a0529a', '#ffb27a')}<clipPath id="field">${rect({ ...field, radius: 22 }, '#fff')}</clipPath>`,
      '<radialGradient id="shine"><stop offset="0" stop-color="#ffd98a" stop-opacity=".95"/><stop offset="1" stop-color="#ff9a3d" stop-opacity="0"/></radialGradient></defs>',
      '<g clip-path="url(#field)">',
      rect(field, 'url(#air)'),
      rect({ ...field, y: 112, height: 78 }, '#35614f'),
      ...trees,
      place('crescent-moon', 286, 10, 38),
      '<ellipse cx="304" cy="144" rx="210" ry="70" fill="url(#shine)"/>',
      ...partners.map(({ drawing }, at) => place(drawing, ...camp[at])),
      place('wood', 276, 130, 56),
      place('fire', 270, 76, 72),
      '</g>',
    ].join(''),
  )
}

export default {
  [partnerScenePicture]: glade,
  'ui/icon/honour/country.png': () => icon('globe-showing-asia-australia', 80),
  ...Object.fromEntries(
    provinces.map(({ name, drawing }) => [provincePicture(name), () => icon(drawing, 80)]),
  ),
  'ui/icon/honour/speed.png': () => icon('high-voltage', 80),
} satisfies Pictures
