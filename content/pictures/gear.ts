import type { Pictures } from '../../tools/pictures'
import { glow } from '../art/backgrounds'
import { allGear } from '../gear/all'
import { gearIcon, SKILL_BANNER } from '../gear/entry'
import { whole } from '../skeletons/portrait'

export default {
  ...Object.fromEntries(allGear.map(({ id, drawing }) => [gearIcon(id), () => whole(drawing, 128)])),
  [SKILL_BANNER]: () => glow(),
} satisfies Pictures
