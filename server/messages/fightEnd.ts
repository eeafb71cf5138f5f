import { FightType } from '@/modules/battle/base/fightTypes'
import { role as roleMessages } from '@/modules/protocol/role'
import { FightAdditionalPrizeTableData } from '@/staticdata/shop'
import { settings } from '../../content/settings'
import { answering, REFUSED } from '../answering'
import { give } from '../bag'
import { roll } from '../drops'
import type { Feature } from '../features'
import { tellInformation } from '../information'
import { endOffers, ladderToday } from '../ladder'
import type { Role } from '../roles'
import { rowOf } from '../tables'

// What players ask for on the screen that ends a battle.

const messages = [
  ...answering(roleMessages, {
    __cs__p_role_receivedayfirstfightwin({ isReceive }, { role }) {
      const [today, offers] = [ladderToday(role), endOffers(role)]
      if (!offers.share) return REFUSED
      offers.share = false
      if (today.firstWin === 'offered') today.firstWin = 'settled'
      return pay(role, isReceive ? settings.dayfirst_fightwin_prize.value : 0)
    },
    __cs__p_role_receiveadditionalprize(_, { role }) {
      const [today, offers] = [ladderToday(role), endOffers(role)]
      const { dayNum, prizeID } = rowOf(FightAdditionalPrizeTableData, FightType.ladder)!
      if (!offers.video || today.videoBonuses >= dayNum) return REFUSED
      offers.video = false
      today.videoBonuses++
      return pay(role, prizeID)
    },
  }),
]

export const feature: Feature = { messages }

function pay(role: Role, dropId: number) {
  const prize = dropId ? roll(dropId) : []
  give(role, prize)
  tellInformation(role)
  return { errorcode: 0, prize }
}
