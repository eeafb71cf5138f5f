import { GameCDControl } from '@/common/cdmgr/GameCDControl'
import { secondsUntil } from '@/common/time/serverClock'
import { Dispatcher } from '@/engine/Dispatcher'
import { timer } from '@/engine/Timer'
import { FightType } from '@/modules/battle/base/fightTypes'
import { VOGameMatchControl } from '@/modules/gameMatch/vos/VOGameMatchControl'
import { perRole } from '@/modules/gamestate/perRole'
import { secondsLeftOf } from '@/modules/item_datas/countdowns'
import { type Drop, DropType, ItemId } from '@/modules/item_datas/itemKinds'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import type { PTCL_S_Role_FightBalance } from '@/modules/protocol/fight'
import type { PTCL_T_Role_ThemeBox, PTCL_T_Role_ThemeBoxData } from '@/modules/protocol/themebox'
import { ClientSlot } from '@/modules/utils/ClientSlot'
import { ThemeBoxLevelTableDataUtils as Levels } from '@/modules/utils/drops'
import { game } from '@/modules/utils/game'
import { CooprationActivityRoundTableDataUtils } from '@/modules/utils/pve'
import { markSeenToday, wasSeenToday } from '@/modules/utils/seenToday'
import { setting } from '@/modules/utils/setting'
import { CoopRationRoundTableData } from '@/staticdata/matches'
import { LogUtils } from '@/utils/LogUtils'
import { DAY_SECONDS } from '@/utils/localDay'
import { single } from '@/utils/single'
import { EntryType, entriesOf, SuperState, Turn, type VoThemeBoxItemData } from './themeEntries'
import { VERSUS_WITH_MEDALS } from './themeRules'

const medalsIn = (prize: readonly Drop[] = []): number =>
  prize.findLast(({ dropType }) => dropType === DropType.themeMedals)?.dropNum ?? 0

/** The season's track of rewards, and the medals that lead along it. */
export class VoThemeBoxControl extends Dispatcher<'THEME_BOX_CHANGE'> {
  static readonly getInstance = single(() => new VoThemeBoxControl())
  /** By what all chests may wait their turn: nothing, the queue card, the pass, both passes. */
  static readonly AUTO_QUEUE_0 = 0
  static readonly AUTO_QUEUE_1 = 1
  static readonly AUTO_QUEUE_2 = 2
  static readonly AUTO_QUEUE_3 = 3

  readonly role = perRole(() => ({
    box: undefined as PTCL_T_Role_ThemeBox | undefined,
    m_dataList: [] as VoThemeBoxItemData[],
    /** The product whose purchase has begun on the panel of passes. */
    rechargeByTheme: 0,
  }))

  get m_dataThemebox(): PTCL_T_Role_ThemeBox | undefined {
    return this.role.box
  }

  get m_hasSuperVIP(): boolean {
    return this.getList().some(({ itemType }) => itemType === EntryType.superHeader)
  }

  getList(): readonly VoThemeBoxItemData[] {
    return this.role.m_dataList
  }

  receiveThemeboxData({ entity }: PTCL_T_Role_ThemeBoxData): void {
    const box = entity.getObj(0)
    if (!box) return void LogUtils.error('The theme box has no record.')
    this.role.box = box
    this.createData()
  }

  private createData(): void {
    const { box } = this.role
    if (!box) return
    const rows = Levels.getListByThemeId(box.boxID) ?? []
    const open = box.isRecharge ? rows.at(-1) : Levels.getOpenLevelData(box.boxID, box.boxBeginTime)
    const next = Levels.getData(box.boxID, (open?.boxLevel ?? 0) + 1)
    GameCDControl.getInstance().update('CD_THEME_BOX_END', secondsUntil(box.boxEndTime))
    if (next) {
      const left = secondsUntil(box.boxBeginTime + next.prizeBeginTime)
      GameCDControl.getInstance().update('CD_THEME_BOX_ITEM_OPEN', left)
      timer.once((left + 1) * 1000, this, this.createData)
    }
    this.role.m_dataList = entriesOf(box, rows, open?.boxLevel ?? 0, game.mayRecharge())
    this.event('THEME_BOX_CHANGE')
  }

  // --- prizes ---

  /** Whether a row has a prize that the player may take now. */
  hasPrize({ itemType, stateOpen, stateCondition, isPrize, isRechargePrize }: VoThemeBoxItemData): boolean {
    if (itemType === EntryType.superLevel) return stateOpen === SuperState.takeable
    return (
      stateOpen === Turn.now &&
      stateCondition === Turn.now &&
      (!isPrize || (!!this.role.box?.isRecharge && !isRechargePrize))
    )
  }

  /** Prizes are taken from the lowest level up. */
  isOrderGet(entry: VoThemeBoxItemData): boolean {
    const list = this.getList()
    return !list.slice(0, list.indexOf(entry)).some(lower => this.hasPrize(lower))
  }

  getFreeRewardIsAllOk(): boolean {
    return this.getList().every(({ itemType, isPrize }) => itemType !== EntryType.level || isPrize)
  }

  getIsBuySuperReward(): boolean {
    return !!this.role.box?.isRecharge
  }

  /** All that the season sells: not every one has a super pass. */
  get hasAllPasses(): boolean {
    const { box } = this.role
    return !!box?.isRecharge && (box.isExtraRecharge || !this.m_hasSuperVIP)
  }

  /** Late in the season a pass comes with a bonus: from this moment on, in UTC seconds. */
  get lateFrom(): number {
    return (this.role.box?.boxEndTime ?? 0) - setting('theme_box_vip_left_time') * DAY_SECONDS
  }

  get isLate(): boolean {
    return secondsUntil(this.lateFrom) <= 0
  }

  /** Once a day, to whoever has no pass. */
  get isOfferDue(): boolean {
    return game.mayRecharge() && !this.getIsBuySuperReward() && !wasSeenToday(ClientSlot.passesOffered)
  }

  markOffered(): void {
    if (this.isOfferDue) markSeenToday(ClientSlot.passesOffered)
  }

  // --- medals ---

  /** Whether a further level can bring something. The super levels are worth nothing to who can't get their pass. */
  get leadsOn(): boolean {
    const { boxID = 0, boxLevel = 0, isExtraRecharge } = this.role.box ?? {}
    const next = Levels.getData(boxID, boxLevel + 1)
    return !!next && (next.prize.length > 0 || !!isExtraRecharge || game.mayRecharge())
  }

  /** Of those that the player sees. Medals count on behind it, for a super pass that may come later. */
  get lastLevel(): number {
    return this.getList().findLast(({ tableData }) => tableData)?.tableData?.boxLevel ?? 0
  }

  /** How many are left to win, and the seconds until the next one and until all. */
  get medals() {
    const most = setting('theme_medal_max_num')
    const each = setting('theme_medal_refill_seconds')
    const untilAll = secondsUntil(this.role.box?.medalsFullTime ?? 0)
    return { most, count: most - Math.ceil(untilAll / each), untilNext: untilAll % each, untilAll }
  }

  /** What the battle is worth to a side that won or lost. */
  getThemeMedalNumToFight(
    won: boolean,
    { type, round, sociatyWar, bossRewardOrder }: PTCL_S_Role_FightBalance,
  ): number {
    if (VERSUS_WITH_MEDALS.includes(type))
      return setting(won ? 'theme_medal_battle_win' : 'theme_medal_battle_fail')
    switch (type) {
      case FightType.cooperation:
        return CoopRationRoundTableData.getData(round)?.dropThemeMedal ?? 0
      case FightType.cooperationActivity:
        return (
          CooprationActivityRoundTableDataUtils.getCoopActivityRoundTableData(
            VOGameMatchControl.getInstance().getActivityID(),
            round,
          )?.dropThemeMedal ?? 0
        )
      case FightType.unionWarBoss:
        return medalsIn(sociatyWar.values[0]?.prize)
      case FightType.bountyBoss:
        return medalsIn(bossRewardOrder.values[0]?.prize)
      default:
        return 0
    }
  }

  // --- the queue of chests ---

  openBoxQueueState(): number {
    const { box } = this.role
    if (box?.isRecharge)
      return box.isExtraRecharge ? VoThemeBoxControl.AUTO_QUEUE_3 : VoThemeBoxControl.AUTO_QUEUE_2
    return box && VOItemControl.getInstance().getItemByStaticId(ItemId.autoQueueCard)
      ? VoThemeBoxControl.AUTO_QUEUE_1
      : VoThemeBoxControl.AUTO_QUEUE_0
  }

  getAutoQueueLeftTime(): number {
    const { box } = this.role
    if (box?.isRecharge) return secondsUntil(box.boxEndTime)
    return secondsLeftOf(VOItemControl.getInstance().getItemByStaticId(ItemId.autoQueueCard))
  }
}
