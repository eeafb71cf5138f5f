import type { Pictures } from '../../tools/pictures'
import { place } from '../art/icons'
import { gradient, lighter, picture, rect } from '../art/svg'
import { layers } from '../events/jigsaw'

const WHOLE = { x: 0, y: 0, width: 594, height: 500, radius: 0 }

/** A figure in a landscape. */
const scene = ({ layer, sky, land, drawings: [figure, far, near] }: (typeof layers)[number]) =>
  picture(
    `jigsaw-${layer}`,
    WHOLE.width,
    WHOLE.height,
    [
      `<defs>${gradient('sky', ...sky)}</defs>`,
      rect(WHOLE, 'url(#sky)'),
      place(far, 20, layer === 2 ? 30 : 170, 200),
      place('cloud', 420, 10, 150),
      `<ellipse cx="120" cy="500" rx="340" ry="160" fill="${lighter(land, 0.2)}"/>`,
      `<ellipse cx="460" cy="520" rx="380" ry="150" fill="${land}"/>`,
      place(figure, 160, 90, 330),
      place('sparkles', 490, 190, 80),
      place(near, 40, 380, 96),
      place(near, 480, 400, 80),
    ].join(''),
  )

export default Object.fromEntries(layers.map(layer => [layer.picture, () => scene(layer)])) satisfies Pictures
