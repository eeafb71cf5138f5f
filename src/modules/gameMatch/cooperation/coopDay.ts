import { FightType } from '@/modules/battle/base/fightTypes'
import { MeControl } from '@/modules/me_data/MeControl'
import { VoNewMonthCardControl } from '@/modules/task/new_monthcard/VoNewMonthCardControl'
import { setting } from '@/modules/utils/setting'

// How the player's day of co-op battles stands.

const me = MeControl.getInstance
const cards = VoNewMonthCardControl.getInstance

export const today = () => me().voRole.information

export const hasLuxuryCard = (): boolean => cards().checkLuxuryMonthCardState() !== 0

export const rewardsByCard = (): number =>
  hasLuxuryCard() ? (cards().luxuryMotncardData?.cooperationGivePrizeNum ?? 0) : 0

export const rewardsPerDay = (): number => setting('match_cooperation_day_prize_num') + rewardsByCard()

export const rewardsLeft = (): number => Math.max(0, rewardsPerDay() - today().cooperationDayRewardNum)

/** The week card's double reward takes two of the day's battles. */
export const canDouble = (): boolean =>
  rewardsLeft() > 0 &&
  today().cooperationDayLeftNum > 1 &&
  today().weekCardAddCooperationExtraNum < setting('week_card_add_double_cooperation_prize_num')

/** Battles of today that can still be played, and pay. */
export const paidBattlesLeft = (): number => Math.min(rewardsLeft(), today().cooperationDayLeftNum)

export const bestRound = (): number => me().getFightData(FightType.cooperation)?.maxRound ?? 0

export const bestRoundToday = (): number => me().getFightData(FightType.cooperation)?.todayMaxRound ?? 0

/** The first battle is a short one, with slides and a robot. */
export function isGuidedFirst(): boolean {
  const guided = me().getFightData(FightType.cooperationGuide)
  return !bestRound() && !guided?.winNum && !guided?.lostNum
}
