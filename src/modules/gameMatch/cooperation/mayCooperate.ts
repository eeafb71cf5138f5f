import { hint } from '@/modules/hint/hint'
import { today } from './coopDay'
import { RewardMultiple } from './RewardMultiple'

/** Whether the player has a battle left today, and the diamonds for all rewards that they want of it. If not, they are told. */
export function mayCooperate(): boolean {
  const hasBattles = today().cooperationDayLeftNum > 0
  const canPay = RewardMultiple.getInstance().luxuryMonthCardDiamondEnough()
  if (!hasBattles) hint('match_mop_up_lack_cooperation_num')
  else if (!canPay) hint('cooperation_multiple_diamond_not_enought')
  return hasBattles && canPay
}
