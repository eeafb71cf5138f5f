import type { Numbers } from '../numbers'
import { SEASON_DAYS, SEASON_FROM } from '../seasons'
import { settings } from '../settings'
import { buffs } from '../tables/seasonBuffs'

export default {
  attack: buffs.rows[0].attributeVec![0].paramAbs,
  floor: SEASON_FROM,
  weeks: SEASON_DAYS / 7,
  beans: settings.rainbow_bean_additem_score.value,
  perBean: settings.rainbow_bean_need_score.value / settings.rainbow_bean_item_num.value,
} satisfies Numbers
