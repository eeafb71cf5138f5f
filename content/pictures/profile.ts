import type { Pictures } from '../../tools/pictures'
import { icon, place } from '../art/icons'
import { gradient, picture, rect } from '../art/svg'
import { partnerScenePicture } from '../partners'
import { provincePicture, provinces } from '../provinces'

const trees = [-14, 62, 392, 470].map((x, at) =>
  place(at % 2 ? 'deciduous-tree' : 'evergreen-tree', x, 26, 130),
)

const glade = () => {
  const field = { x: 0, y: 0, width: 608, height: 190, radius: 0 }
  return picture(
    'partner-glade',
    field.width,
    field.height,
    [
      `<defs>${gradient('air', '#8fd3ff', '#e2f6ff')}<clipPath id="field">${rect({ ...field, radius: 22 }, '#fff')}</clipPath></defs>`,
      '<g clip-path="url(#field)">',
      rect(field, 'url(#air)'),
      rect({ ...field, y: 126, height: 64 }, '#7fcf6a'),
      ...trees,
      place('tent', 244, 50, 120),
      place('mushroom', 204, 140, 36),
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
