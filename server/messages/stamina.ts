import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { Refusal } from '@/modules/protocol/Refusal'
import { role as roleMessages } from '@/modules/protocol/role'
import { CardType } from '@/modules/task/new_monthcard/cards'
import { RoguelikePowerBuyTableData } from '@/staticdata/pve'
import { settings } from '../../content/settings'
import { answering, DONE } from '../answering'
import { attribute, setAttribute } from '../attributes'
import { take } from '../bag'
import type { Feature } from '../features'
import { privilegesOf } from '../monthCards'
import type { Role } from '../roles'
import { lifeCardPrivileges, staminaOf } from '../stamina'
import { rowOf } from '../tables'

const { ROLE_ATTR_GAMEPOWERDAYFREEBUYNUM: FREE_TODAY, ROLE_ATTR_GAMEPOWERDAYBUYNUM: PAID_TODAY } = Attr

function refusalToSell(role: Role): number | undefined {
  const bought = attribute(role, PAID_TODAY)
  const most = [lifeCardPrivileges(role), privilegesOf(role, CardType.luxury)].reduce(
    (sum, card) => sum + (card?.mysticRealmDailyPowerBuyNum ?? 0),
    settings.roguelikepower_day_buy_max_num.value,
  )
  const price = rowOf(RoguelikePowerBuyTableData, bought + 1)
  if (bought >= most || !price) return Refusal.limit
  if (staminaOf(role) >= settings.roguelikepower_final_num.value) return Refusal.full
  return take(role, price.cost) ? undefined : Refusal.lacking
}

const messages = answering(roleMessages, {
  __cs__p_role_roguelikebuypower({ isFree }, { role }) {
    const hasVideo = attribute(role, FREE_TODAY) < settings.roguelikepower_day_buy_free_max_num.value
    const errorcode = isFree ? (hasVideo ? undefined : Refusal.limit) : refusalToSell(role)
    if (errorcode) return { errorcode }
    const [counter, amount] = isFree
      ? [FREE_TODAY, settings.roguelikepower_free_num]
      : [PAID_TODAY, settings.roguelikepower_num]
    setAttribute(role, counter, attribute(role, counter) + 1)
    setAttribute(role, Attr.ROLE_ATTR_GAMEPOWER, staminaOf(role) + amount.value)
    return DONE
  },
})

export const feature: Feature = {
  messages,
  welcome: staminaOf,
  heartbeat: staminaOf,
  newDay(role) {
    for (const counter of [FREE_TODAY, PAID_TODAY])
      if (attribute(role, counter)) setAttribute(role, counter, 0)
  },
}
