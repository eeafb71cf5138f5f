import type { UI_ItemPvpEndReward } from '@/guicode/viewuicode/game_pve'
import { currentPartner } from '@/modules/game_partner/partnerWays'
import { GemRight } from '@/modules/herocultivatemain/legendstone/gemRights'
import { VOItemLegendGemControl } from '@/modules/herocultivatemain/legendstone/vos/VOItemLegendGemControl'
import type { VOItemBase } from '@/modules/item_datas/VOItemBase'
import { MeControl } from '@/modules/me_data/MeControl'
import { CardType } from '@/modules/task/new_monthcard/cards'
import { VoNewMonthCardControl } from '@/modules/task/new_monthcard/VoNewMonthCardControl'
import { showAmounts } from '../end_parts/rewardTile'
import { VOPvpEndControl } from '../vos/VOPvpEndControl'

const DetailKind = {
  win: 0,
  streak: 1,
  encouragement: 2,
  double: 4,
  monthCard: 5,
  legendGem: 6,
  companion: 7,
} as const

/** One source of a win's rewards. */
export interface VOPvpEndRewardDetail {
  readonly m_type: number
  readonly m_rewards: readonly VOItemBase[]
  /** The wins in a row that led up to this one. */
  readonly m_steak: number
}

const gemOf = (rights: number) =>
  VOItemLegendGemControl.getInstance().owned.find(({ right }) => right?.rights === rights)?.m_item

const monthCard = () => VoNewMonthCardControl.getInstance().privilegesOf(CardType.ordinary)

/** The rows for the record's lists as they stand. */
export function rewardDetails(m_steak: number): VOPvpEndRewardDetail[] {
  const record = VOPvpEndControl.getInstance()
  const { m_reward_double_list: doubled, m_reward_month_car_list: ofCard } = record
  const { m_reward_legend_gem_list: ofGem, m_reward_companion_list: ofPartner } = record
  const encouragement = record.m_reward_award_list
  const sources: [kind: number, rewards: VOItemBase[], isShown: boolean][] = [
    [DetailKind.encouragement, encouragement, encouragement.some(({ count }) => count > 0)],
    [DetailKind.double, doubled, doubled.length > 0],
    [DetailKind.win, record.m_reward_win_list, doubled.length === 0],
    [DetailKind.streak, record.m_reward_streak_list, true],
    [DetailKind.monthCard, ofCard, !!monthCard() && ofCard.every(({ count }) => count > 0)],
    [DetailKind.legendGem, ofGem, ofGem.length > 0],
    [DetailKind.companion, ofPartner, ofPartner.length > 0],
  ]
  return sources
    .filter(([, , isShown]) => isShown)
    .map(([m_type, m_rewards]) => ({ m_type, m_rewards, m_steak }))
}

export function showRewardDetail(
  row: UI_ItemPvpEndReward,
  { m_type, m_rewards, m_steak }: VOPvpEndRewardDetail,
): void {
  const giver = m_type === DetailKind.legendGem ? gemOf(GemRight.victory) : currentPartner()
  const { monthCardAddBattleAddScoreNum: bonusesUsed } = MeControl.getInstance().voRole.information
  row.c_type.selectedIndex = m_type
  row.m_txt_name.text = giver?.getName() ?? ''
  row.m_loader_icon.url = giver?.getIcon(m_type === DetailKind.companion) ?? ''
  // This win counts too, as on the page before.
  row.m_txt_winNum.text = m_steak + 1
  row.m_txt_month_add_num.text = (monthCard()?.battleWinAddScoreNum ?? 0) - bonusesUsed
  // A player who has no streak yet reads how to get one, in place of noughts.
  const isNoStreak = m_type === DetailKind.streak && !m_steak && m_rewards.every(({ count }) => !count)
  showAmounts(row, isNoStreak ? [] : m_rewards)
}
