import type { Pictures } from '../../tools/building/pictures'
import { glow } from '../art/backgrounds'
import { icon } from '../art/icons'
import { allPlayerSkills } from '../gear/all'
import { duelSkills } from '../gear/duelSkills'
import { gearIcon, SKILL_BANNER } from '../gear/entry'

/** Battles show these by pictures of their own. All other gear is shown as the item that it comes from. */
const shown = [...allPlayerSkills, ...Object.values(duelSkills)]

export default {
  ...Object.fromEntries(shown.map(({ id, drawing }) => [gearIcon(id), () => icon(drawing, 128)])),
  [SKILL_BANNER]: () => glow(),
} satisfies Pictures
