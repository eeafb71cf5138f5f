import type { WordKey } from '@/globals/words'
import { ask } from '@/modules/alert/ask'
import { hint } from '@/modules/hint/hint'
import { setting } from '@/modules/utils/setting'
import { VOMatchLimitControl } from '../vos/VOMatchLimitControl'
import { bestRoundToday, rewardsLeft, today } from './coopDay'
import { RewardMultiple } from './RewardMultiple'

export const hasBattles = (): boolean => today().cooperationDayLeftNum > 0

/** Why a sweep would bring nothing now. */
export function whyNoSweep(): WordKey | undefined {
  if (!rewardsLeft()) return 'match_mop_up_upper_limit'
  if (!hasBattles()) return 'match_mop_up_lack_cooperation_num'
  return bestRoundToday() < setting('cooperation_today_max_round')
    ? 'match_mop_up_cooperate_count'
    : undefined
}

/**
 * Whether the player has a battle left today, and the diamonds for all rewards that they want of it. If not, they are told.
 */
export function mayCooperate(): boolean {
  const multiple = RewardMultiple.getInstance()
  const canPay = multiple.luxuryMonthCardDiamondEnough()
  if (!hasBattles()) hint('match_mop_up_lack_cooperation_num')
  else if (!canPay) multiple.tellLack(multiple.value, 'cooperation_multiple_diamond_not_enought')
  return hasBattles() && canPay
}

/** For ways that don't show what the day still pays. */
export function cooperateWarned(play: () => void): void {
  const { whatStillComes } = VOMatchLimitControl.getInstance()
  if (RewardMultiple.getInstance().value) play()
  else ask(whatStillComes, 'playOn', play)
}
