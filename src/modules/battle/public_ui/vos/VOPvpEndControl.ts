import { word } from '@/globals/word'
import { VOTimeLockBoxControl } from '@/modules/homepage/vos/VOTimeLockBoxControl'
import { type Drop, DropType } from '@/modules/item_datas/itemKinds'
import { VODropItemControl } from '@/modules/item_datas/VODropItemControl'
import type { VOItemBase } from '@/modules/item_datas/VOItemBase'
import { VOItemFactory } from '@/modules/item_datas/VOItemFactory'
import { MeControl } from '@/modules/me_data/MeControl'
import { type PTCL_S_Role_FightBalance, PTCL_T_FightBalance_Role } from '@/modules/protocol/fight'
import { type PTCL_T_Role_Abstract, PTCL_T_Role_FightTypeData } from '@/modules/protocol/records'
import { CardType } from '@/modules/task/new_monthcard/cards'
import { VoNewMonthCardControl } from '@/modules/task/new_monthcard/VoNewMonthCardControl'
import { VoThemeBoxControl } from '@/modules/themebox/vos/VoThemeBoxControl'
import { RoleScoreTableDataUtils, RoleScoreWinTableDataUtils } from '@/modules/utils/scores'
import { setting } from '@/modules/utils/setting'
import { single } from '@/utils/single'
import { sumOf } from '@/utils/sumOf'
import { FightType } from '../../base/fightTypes'
import { Camp } from '../../base/kinds'

const isSameItem = (a: VOItemBase, b: VOItemBase): boolean =>
  a.id === b.id && a.isVirtualItem === b.isVirtualItem

/** Of a virtual item the type says all, whatever id the drop carries. */
const isSameDrop = (a: Drop, b: Drop): boolean =>
  a.dropType === b.dropType && (a.dropType !== DropType.item || a.dropID === b.dropID)

const amountIn = (drops: readonly Drop[]): number => sumOf(drops, ({ dropNum }) => dropNum)

const itemsOf = (drops: readonly Drop[]): VOItemBase[] =>
  VODropItemControl.getInstance().getVOItemArrayByRewardItem(drops)

/**
 * The server's verdict on the last battle, and the lists of rewards that end screens make of it. A verdict may arrive
 * at home, so this file does without the simulation.
 */
export class VOPvpEndControl {
  static readonly getInstance = single(() => new VOPvpEndControl())

  /** Stays until the next battle has ended: screens at home read it too. */
  m_serviceData: PTCL_S_Role_FightBalance | undefined
  /** Free slots for chests when the battle began. */
  m_timeLockNum = VOTimeLockBoxControl.getInstance().freeSlots
  /** What the server last gave for sharing the day's first win. */
  everyDayFristFightWinPrize: readonly Drop[] = []

  // By their source. What the tables offer and the server did not grant has the amount 0.
  m_reward_win_list: VOItemBase[] = []
  m_reward_streak_list: VOItemBase[] = []
  m_reward_award_list: VOItemBase[] = []
  m_reward_double_list: VOItemBase[] = []
  m_reward_month_car_list: VOItemBase[] = []
  m_reward_legend_gem_list: VOItemBase[] = []
  m_reward_companion_list: VOItemBase[] = []
  /** Each item of those lists once, with the sum of its amounts: what flies to the resource bar. */
  m_reward_total_list: VOItemBase[] = []
  /** The same, and what the server gave beyond the tables: what is shown. */
  m_reward_all_list: VOItemBase[] = []

  updateServiceData(message: PTCL_S_Role_FightBalance): void {
    this.m_serviceData = message
  }

  updateTimeLockNum(): void {
    this.m_timeLockNum = VOTimeLockBoxControl.getInstance().freeSlots
  }

  // --- the two players ---

  /** An empty record for a camp of which the server said nothing. */
  getRoleInfo(camp: number): PTCL_T_FightBalance_Role {
    const roles = this.m_serviceData?.roleInfo
    const at = roles?.keys.findIndex(id => MeControl.getInstance().isMe(id) === (camp === Camp.own))
    return roles?.values[at ?? -1] ?? new PTCL_T_FightBalance_Role()
  }

  /** As counted before this battle. */
  getFightData(role: PTCL_T_Role_Abstract, fightType: number): PTCL_T_Role_FightTypeData {
    return role.fightData.typeData.getObj(fightType) ?? new PTCL_T_Role_FightTypeData()
  }

  getOtherShowId(showID: string): string {
    return showID ? word('pvpend_other_id', showID) : ''
  }

  getScoreByReward(list: readonly Drop[]): number {
    return amountIn(list.filter(({ dropType }) => dropType === DropType.score))
  }

  getScoreChangeByWin(won: boolean): number {
    const battle = this.m_serviceData?.battle.getObj(0)
    if (!battle) return 0
    const { winner, loster } = battle
    if (!won) return 0 - this.getScoreByReward(loster.lostDec)
    return this.getScoreByReward([
      ...winner.prize,
      ...winner.seriesWinPrize,
      ...winner.encouragePrize,
      ...winner.dailyWinPrize,
      ...winner.monthCardWinPrize,
      ...winner.legendGemPrize,
      ...winner.companionPrize,
    ])
  }

  /** The trophies with which a role leaves the battle. */
  getScoreAfter(role: PTCL_T_Role_Abstract, won: boolean): number {
    return Math.max(0, role.score + this.getScoreChangeByWin(won))
  }

  // --- rewards ---

  getRewardDataByDropItem(dropItem: Drop, serverList: readonly Drop[]): number {
    return amountIn(serverList.filter(granted => isSameDrop(granted, dropItem)))
  }

  /** The lists of a won ladder battle, for the trophies and the streak with which the player went into it. */
  updateRewardData(score: number, seriesWinNum: number): void {
    this.emptyLists()
    const winner = this.m_serviceData?.battle.getObj(0)?.winner
    if (!winner) return
    const step = RoleScoreTableDataUtils.getRoleScoreDataByScore(score)
    const streak = step && RoleScoreWinTableDataUtils.getRoleScoreDataByScore(step.scoreLevel, seriesWinNum)
    const monthCard = VoNewMonthCardControl.getInstance().privilegesOf(CardType.ordinary)
    // A doubled win is told in one line, with both halves.
    const won = [...winner.prize, ...winner.dailyWinPrize]
    const line = winner.dailyWinPrize.length ? this.m_reward_double_list : this.m_reward_win_list
    this.updateListData(line, step?.winPrize ?? [], won)
    this.updateListData(this.m_reward_streak_list, streak?.prize ?? [], winner.seriesWinPrize)
    this.updateListData(this.m_reward_award_list, step?.encouragePrize ?? [], winner.encouragePrize)
    this.updateServerReward(won)
    this.updateListData(
      this.m_reward_month_car_list,
      monthCard?.battleWinAddScore ?? [],
      winner.monthCardWinPrize,
    )
    this.updateListData(this.m_reward_legend_gem_list, winner.legendGemPrize, winner.legendGemPrize)
    this.updateListData(this.m_reward_companion_list, winner.companionPrize, winner.companionPrize)
  }

  updateForeveResoundRewardData(won: boolean): void {
    this.emptyLists()
    const sides = this.m_serviceData?.foreverResound.getObj(0)
    if (sides) this.updateServerReward((won ? sides.winner : sides.loser).prize)
  }

  /** Lists what a table offers, in the amounts that the server granted. */
  updateListData(target: VOItemBase[], offered: readonly Drop[], serverList: readonly Drop[]): void {
    for (const drop of offered) {
      const granted = { ...drop, dropNum: this.getRewardDataByDropItem(drop, serverList) }
      const [item, sum] = itemsOf([granted, granted])
      if (!item) continue
      target.push(item)
      const known = this.m_reward_total_list.find(each => isSameItem(each, item))
      if (known) known.serverData.count += item.count
      else {
        this.m_reward_total_list.push(sum)
        this.m_reward_all_list.push(sum)
      }
    }
  }

  /** Shows what the server gave and no table named. */
  updateServerReward(serverList: readonly Drop[]): void {
    for (const item of itemsOf(serverList))
      if (!this.m_reward_total_list.some(each => isSameItem(each, item))) this.m_reward_all_list.push(item)
  }

  /** What the player was given: less than the battle is worth when the medals ran out. */
  getThemeVoItem(): VOItemBase {
    const medals = this.m_serviceData && VoThemeBoxControl.getInstance().m_dataThemebox?.lastMedals
    return VOItemFactory.createItemDataBy(DropType.themeMedals, true, medals ?? 0)
  }

  /** What a lost ladder battle has brought: experience, and what festivals give. */
  getCarnivalPrizeData(): VOItemBase[] {
    return itemsOf(this.m_serviceData?.battle.getObj(0)?.loster.prize ?? [])
  }

  /** What a grid of rewards shows: the chest that found no room, medals, and `list`, which has what events add too. */
  updateRewardTotalList(list: readonly VOItemBase[]): VOItemBase[] {
    const medals = this.getThemeVoItem()
    return [...this.missedBox(), ...(medals.count > 0 ? [medals] : []), ...list]
  }

  updateRewardThemeBoxExp(): void {
    const medals = this.getThemeVoItem()
    if (medals.count) this.queueRewards([medals])
  }

  /** For a verdict that arrives when the battle has been left: no screen shows its rewards, they only fly. */
  checkRewardList({ isNormalFinish, type, bWin, battle, coopration }: PTCL_S_Role_FightBalance): void {
    if (!isNormalFinish) return
    const winner = battle.getObj(0)?.winner
    if (type === FightType.cooperation) this.queueRewards(itemsOf(coopration.values[0]?.prize ?? []))
    else if (type === FightType.ladder && !bWin) MeControl.getInstance().stopDelayRefreshData()
    else if (type === FightType.ladder && winner)
      this.queueRewards(itemsOf([...winner.encouragePrize, ...winner.prize, ...winner.seriesWinPrize]))
  }

  /** They fly to the resource bar at home. */
  queueRewards(items: readonly VOItemBase[]): void {
    for (const item of items) MeControl.getInstance().updateRewardList(item)
  }

  private missedBox(): VOItemBase[] {
    const { type, bWin, round = 0 } = this.m_serviceData ?? {}
    const isBesidePartner = type === FightType.cooperation || type === FightType.cooperationGuide
    const isEarned = isBesidePartner ? round > 0 : type === FightType.ladder && bWin
    if (this.m_timeLockNum !== 0 || !isEarned) return []
    const dropID = setting('pve_end_box_id')
    return itemsOf([{ dropType: DropType.item, dropID, dropNum: 0 }])
  }

  private emptyLists(): void {
    this.m_reward_win_list = []
    this.m_reward_streak_list = []
    this.m_reward_award_list = []
    this.m_reward_double_list = []
    this.m_reward_month_car_list = []
    this.m_reward_legend_gem_list = []
    this.m_reward_companion_list = []
    this.m_reward_total_list = []
    this.m_reward_all_list = []
  }
}
