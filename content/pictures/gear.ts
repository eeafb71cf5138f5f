import type { Pictures } from '../../tools/pictures'
import { glow } from '../art/backgrounds'
import { icon } from '../art/icons'
import { allGear } from '../gear/all'
import { gearIcon, SKILL_BANNER } from '../gear/entry'

export default {
  ...Object.fromEntries(allGear.map(({ id, drawing }) => [gearIcon(id), () => icon(drawing, 128)])),
  [SKILL_BANNER]: () => glow(),
} satisfies Pictures
