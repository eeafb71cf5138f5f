import { FightType } from '@/modules/battle/base/fightTypes'
import { reportmsg } from '@/modules/protocol/reportmsg'
import { role } from '@/modules/protocol/role'
import { DropTableData } from '@/staticdata/items'
import { FightAdditionalPrizeTableData } from '@/staticdata/shop'
import { settings } from '../../content/settings'
import { answering } from '../answering'
import { give } from '../bag'
import { ladderOf, tellInformation } from '../ladder'
import type { Player } from '../player'
import { rowOf } from '../tables'

// What players ask for on the screen that ends a battle.

const REFUSED = { errorcode: 1 }

export const messages = [
  ...answering(role, {
    __cs__p_role_receivedayfirstfightwin({ isReceive }, player) {
      const ladder = ladderOf(player.role)
      if (ladder.firstWin !== 'offered') return REFUSED
      ladder.firstWin = 'settled'
      return pay(player, isReceive ? settings.dayfirst_fightwin_prize.value : 0)
    },
    __cs__p_role_receiveadditionalprize(_, player) {
      const ladder = ladderOf(player.role)
      const { dayNum, prizeID } = rowOf(FightAdditionalPrizeTableData, FightType.ladder)!
      if (!ladder.isBonusDue || ladder.videoBonuses >= dayNum) return REFUSED
      ladder.isBonusDue = false
      ladder.videoBonuses++
      return pay(player, prizeID)
    },
  }),
  // All opponents are robots, so there is nobody to report.
  ...answering(reportmsg, { __cs__p_role_reportdata: () => ({ errorcode: 0, reportNum: 0 }) }),
]

function pay(player: Player, dropId: number) {
  const prize = [...(rowOf(DropTableData, dropId)?.showDropItemList ?? [])]
  give(player, prize)
  tellInformation(player)
  return { errorcode: 0, prize }
}
