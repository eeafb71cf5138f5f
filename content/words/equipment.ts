import { EQUIP_EXP, RELIC_BONUS, WHETSTONE } from '../equipment'
import type { Numbers } from '../numbers'
import { rowIn } from '../rows'
import { settings } from '../settings'
import { food } from '../tables/equipment'

export default {
  exp: rowIn(food, EQUIP_EXP).exp,
  whetstone: rowIn(food, WHETSTONE).exp,
  relicScore: settings.itemhero_attrlevelup_score.value,
  ...RELIC_BONUS,
} satisfies Numbers
