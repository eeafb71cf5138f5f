import type { Pictures } from '../../tools/pictures'
import { icon, place } from '../art/icons'
import { gradient, picture, rect } from '../art/svg'
import { partnerScenePicture } from '../partners'
import { provincePicture, provinces } from '../provinces'

const trees = [-10, 60, 330, 410].map((x, at) =>
  place(at % 2 ? 'deciduous-tree' : 'evergreen-tree', x, 26, 130),
)

const glade = () =>
  picture(
    'partner-glade',
    520,
    190,
    [
      `<defs>${gradient('air', '#8fd3ff', '#e2f6ff')}</defs>`,
      rect({ x: 0, y: 0, width: 520, height: 190, radius: 22 }, 'url(#air)'),
      rect({ x: 0, y: 126, width: 520, height: 64, radius: 22 }, '#7fcf6a'),
      ...trees,
      place('tent', 200, 50, 120),
      place('mushroom', 160, 140, 36),
    ].join(''),
  )

export default {
  [partnerScenePicture]: glade,
  'ui/icon/honour/country.png': () => icon('globe-showing-asia-australia', 80),
  ...Object.fromEntries(
    provinces.map(({ name, drawing }) => [provincePicture(name), () => icon(drawing, 80)]),
  ),
  'ui/icon/honour/speed.png': () => icon('high-voltage', 80),
} satisfies Pictures
