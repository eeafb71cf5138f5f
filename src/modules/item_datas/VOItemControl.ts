import { GameCDControl } from '@/common/cdmgr/GameCDControl'
import { FreeChoices } from '@/common/net/FreeChoices'
import { holdsUntil } from '@/common/scene/answers'
import { Dispatcher } from '@/engine/Dispatcher'
import { isOverseas } from '@/globals/PageGlobals'
import { word } from '@/globals/word'
import { AlertButtons, AlertControl } from '@/modules/alert/panel_normal_alert/AlertControl'
import { perRole } from '@/modules/gamestate/perRole'
import { PTCL_T_Role_BattleArrayData } from '@/modules/protocol/login'
import type { PTCL_S_Role_SynItemData, PTCL_T_Role_ItemData } from '@/modules/protocol/role'
import { game, Lack } from '@/modules/utils/game'
import { go } from '@/modules/utils/go'
import { ItemCompanionTableDataUtils } from '@/modules/utils/items'
import { setting } from '@/modules/utils/setting'
import { DropItem } from '@/staticdata/cells'
import { ItemTableData } from '@/staticdata/items'
import { ClientTextControl } from '@/utils/ClientTextControl'
import { HashMap } from '@/utils/HashMap'
import type { Int64 } from '@/utils/Int64'
import { LogUtils } from '@/utils/LogUtils'
import { single } from '@/utils/single'
import { sumOf } from '@/utils/sumOf'
import {
  arraysOf,
  type RuneMap,
  runesOf,
  type VoHeroBattleArrayIDData,
  type VoHeroCultivateIDData,
  type VoRunesArrayData,
} from './battleArrays'
import { countdownOf } from './countdowns'
import { extraHeroes, givenHeroes, otherHeroes } from './fightHeroes'
import { headFrameIcon } from './headFrames'
import { ItemStore } from './ItemStore'
import { infoWays } from './itemInfo'
import { BagKind, type Drop, DropType, ItemId } from './itemKinds'
import { leadToPrize } from './unclaimed'
import { type RealItem, VOItemBase } from './VOItemBase'
import { VOItemFactory } from './VOItemFactory'
import { VOItemHero } from './VOItemHero'

/** From so many stacks on the player is warned, whatever the bag holds at most. */
const NEARLY_FULL = 1450

/** What the server gave in place of an item that the player may not have more of. */
export interface Compensation {
  readonly m_compensateItemID: number
  readonly compensateVec: readonly DropItem[]
  /** How many were replaced. */
  readonly itemNum: number
}

const isHero = (item: VOItemBase | undefined): item is VOItemHero => item instanceof VOItemHero
const lackOf = (item: VOItemBase): string => word('utils_notEnough', item.getName())

type BagEvent =
  /** With the message, while the bag doesn't have it yet: for those who mark what is new. */
  | 'ITEM_ARRIVING'
  /** With the held items that changed, and by how much those that grew have grown. */
  | 'ITEM_UPDATE'
  /** With the new compensations. */
  | 'ITEM_COMPENSATE'
  /** After every sync, whatever it brought. */
  | 'ITEM_CHANGE'
  /** With the message, when its countdowns run too: for what pops up because of it. */
  | 'ITEM_ARRIVED'
  /** A piece was locked (true) or unlocked as the player asked. The page that is open says so. */
  | 'ITEM_LOCK'
  /** With the server's record of all arrays. */
  | 'BATTLE_ARRAY_CHANGE'
  /** With the id of the default array. */
  | 'RUNE_ARRAY_CHANGE'

/**
 * The bag: all that the player holds, and their line-ups. Only the server changes it. What it hands out are the held
 * items themselves, which stay the same objects for as long as they are held.
 */
export class VOItemControl extends Dispatcher<BagEvent> {
  static readonly getInstance = single(() => new VOItemControl())

  private readonly role = perRole(() => ({
    m_dataHandler: new ItemStore(),
    newLabels: new HashMap<Int64, PTCL_T_Role_ItemData>(),
    compensations: [] as Compensation[],
    isMonitoring: false,
    added: new Map<number, RealItem>(),
    /** As the server has told them. */
    m_battlearray: new PTCL_T_Role_BattleArrayData(),
    arrays: arraysOf(new PTCL_T_Role_BattleArrayData()),
    /** Apart from those of the arrays: some activities have an array's id as their key. */
    activityRunes: new Map<number, VoRunesArrayData>(),
  }))
  /** `lineUps.ts` makes them. */
  readonly lineUpChoices = new FreeChoices<PTCL_T_Role_BattleArrayData>(() => this.showArrays())
  private readonly countdowns = new Set<string>()
  private readonly anyChange = [this, 'ITEM_CHANGE'] as const

  // --- what is held: a panel that shows any of it is drawn again when the bag changes ---

  private get held(): ItemStore {
    holdsUntil(this.anyChange)
    return this.role.m_dataHandler
  }

  /** The records of items that came new, by their unique ids. */
  get m_itemUUIDNewLabelHashMap(): HashMap<Int64, PTCL_T_Role_ItemData> {
    return this.role.newLabels
  }

  /** Of the last sync that had any. The reward pop-up shows and empties it. */
  get compensateVec(): Compensation[] {
    return this.role.compensations
  }

  getItemByUUID(uuid: Int64): RealItem | undefined {
    return this.held.get(uuid)
  }

  getItemByStaticId(id: number): RealItem | undefined {
    return this.getItemArrByStaticID(id)[0]
  }

  getItemArrByStaticID(id: number): readonly RealItem[] {
    return this.held.stacksOf(id)
  }

  getItemsByType(type: number): RealItem[] {
    return this.held.all().filter(item => item.baseData.type === type)
  }

  getItemsByBagType(bag: number): RealItem[] {
    return this.held.all().filter(item => item.baseData.bag === bag)
  }

  /** How much the player has of what a cost of that drop type asks for. */
  getCountByStaticId(id: number, costType: number = DropType.item): number {
    if (costType === DropType.score) return game.score()
    if (costType === DropType.themeMedals) return game.themeMedals()
    if (costType !== DropType.item) return 0
    return sumOf(this.getItemArrByStaticID(id), stack => stack.count)
  }

  /**
   * How many more the player may gain; endlessly many without a limit, and of a timed item: each one more makes it last
   * longer. What a partner needs for its next level is welcome too.
   */
  getLeftAddCountByStaticId(id: number): number {
    const { maxNum, expiryTime } = ItemTableData.getData(id) ?? {}
    const most = (!expiryTime && maxNum) || Number.POSITIVE_INFINITY
    const level = this.getItemByStaticId(id)?.serverData.level ?? 0
    const toGrow = ItemCompanionTableDataUtils.getComppanionLevelData(id, level)?.stuffNum ?? 0
    return Math.max(toGrow, most - this.getCountByStaticId(id))
  }

  getHeadFrameIcon(frameID = 0, headID = 0): string {
    return headFrameIcon(frameID, headID)
  }

  // --- following the server ---

  /** All that the role holds, as the login tells it. None of it is new. */
  resetItems(records: readonly PTCL_T_Role_ItemData[]): void {
    this.role.m_dataHandler = new ItemStore()
    for (const record of records) this.add(record)
    this.event('ITEM_CHANGE')
    this.refreshItemExpiryCDtime(records)
  }

  syaItemData({ changeItem, deleteItem, compensate }: PTCL_S_Role_SynItemData): void {
    const changed: PTCL_T_Role_ItemData[] = []
    for (const record of changeItem)
      if (this.getItemByUUID(record.ItemUUID)) changed.push(record)
      else this.arrive(record)
    this.updateItems(changed)
    for (const uuid of deleteItem) this.remove(uuid)
    if (!compensate.isEmpty()) this.compensateItem(compensate)
    this.event('ITEM_CHANGE')
  }

  updateItems(records: readonly PTCL_T_Role_ItemData[]): void {
    const items: RealItem[] = []
    const increases: number[] = []
    for (const record of records) {
      const item = this.getItemByUUID(record.ItemUUID)
      if (!item) continue
      if (record.itemNum > item.count) increases.push(record.itemNum - item.count)
      item.updateServerData(record)
      items.push(item)
    }
    if (items.length) this.event('ITEM_UPDATE', items, increases)
  }

  compensateItem({ keys, values }: PTCL_S_Role_SynItemData['compensate']): void {
    this.role.compensations = values.map(({ itemNum, compensateVec }, i) => ({
      m_compensateItemID: keys[i],
      compensateVec: compensateVec.map(drop => Object.assign(new DropItem(), drop)),
      itemNum,
    }))
    this.event('ITEM_COMPENSATE', this.compensateVec)
  }

  /** Starts the countdowns of the timed ones among these items, and ends those of items that are gone. */
  refreshItemExpiryCDtime(records: readonly PTCL_T_Role_ItemData[]): void {
    for (const { ItemUUID } of records) {
      const item = this.getItemByUUID(ItemUUID)
      const key = item && countdownOf(item)
      if (!key) continue
      this.countdowns.add(key)
      GameCDControl.getInstance().update(key, item.serverData.expiryCDTime)
    }
    this.endLostCountdowns()
  }

  private endLostCountdowns(): void {
    if (!this.countdowns.size) return
    const clocks = GameCDControl.getInstance()
    const held = new Set(this.role.m_dataHandler.all().map(countdownOf))
    for (const key of this.countdowns) {
      if (held.has(key)) continue
      this.countdowns.delete(key)
      if (clocks.getLeftSecond(key)) clocks.update(key, 0)
    }
  }

  private add(record: PTCL_T_Role_ItemData): RealItem | undefined {
    const item = VOItemFactory.createByRecord(record)
    if (!item) return undefined
    item.isMe = true
    this.role.m_dataHandler.add(item)
    return item
  }

  private arrive(record: PTCL_T_Role_ItemData): void {
    // Each piece of gear arrives by itself, also the ninth of its kind.
    const isKnown = !!this.getItemByStaticId(record.itemID)
    const item = this.add(record)
    if (!item) return
    this.role.newLabels.putObj(record.ItemUUID, record)
    if (this.role.isMonitoring && !isKnown) this.role.added.set(item.id, item)
  }

  private remove(uuid: Int64): void {
    const item = this.getItemByUUID(uuid)
    if (item) this.role.m_dataHandler.remove(item)
    this.role.newLabels.removeAt(uuid)
  }

  // --- what a purchase brings ---

  /** While it is on, items that the player lacked are taken down. They can be read until it is switched on again. */
  setMonitorAddItem(on: boolean): void {
    this.role.isMonitoring = on
    if (on) this.role.added.clear()
  }

  getAddItemByStaticID(id: number): RealItem | undefined {
    return this.role.added.get(id)
  }

  // --- telling the player ---

  /** Whether the player owns so many. If not, they hear of it as one of `Lack` says. */
  checkEnoughItem(id: number, count: number, mode: number = Lack.silent): boolean {
    if (this.getCountByStaticId(id) >= count) return true
    if (mode && leadToPrize(id, count)) return false
    return this.__checkType(this.getItemByStaticId(id), mode, id)
  }

  __checkType(known: VOItemBase | undefined, mode: number, id: number): false {
    const item = known ?? VOItemFactory.createItemDataBy(id)
    if (!item) return false
    if (mode === Lack.hint) game.hint(lackOf(item))
    if (mode === Lack.alert) AlertControl.getInstance().alertOnlyText(lackOf(item), AlertButtons.confirm)
    if (mode === Lack.shop) this.__pop_special_by_type(item)
    return false
  }

  __pop_special_by_type(item: VOItemBase): false {
    if (item.id === ItemId.diamond || item.id === ItemId.rainbow) game.hint(lackOf(item))
    if (item.id === ItemId.diamond && game.mayRecharge()) go.diamondTopUp()
    return false
  }

  /** Whether the bag is full. The player is told, and warned before it comes to that. */
  willFull(hint = '', warn = true): boolean {
    const used = this.role.m_dataHandler.size
    const isFull = used >= setting('bag_capacity')
    if (isFull) game.hint(hint || textOf('bag_not_enough'))
    else if (used >= NEARLY_FULL && warn) game.hint(textOf('bag_will_not_enough'))
    return isFull
  }

  /** Opens the information that fits an item. */
  showItemTool(subject: number | Drop | VOItemBase | null | undefined): void {
    if (!subject) return
    const item =
      subject instanceof VOItemBase
        ? subject
        : VOItemFactory.createItemDataBy(typeof subject === 'number' ? subject : subject.dropID)
    if (item?.isReal()) infoWays[item.baseData.type]?.(item)
    else LogUtils.log('------展示物品类型不符------', subject)
  }

  // --- line-ups ---

  get voHeroBattleArrayIDData(): VoHeroCultivateIDData {
    return this.role.arrays
  }

  /** The legend gem of the default array. */
  get currentBattleArrayGem(): RealItem | undefined {
    const { m_defineID, m_vecT_Role_LegendGemIndexData } = this.role.arrays
    const uuid = m_vecT_Role_LegendGemIndexData[m_defineID]?.[0]
    return uuid && this.getItemByUUID(uuid)
  }

  /** With what the player has just chosen. */
  get battleArrays(): PTCL_T_Role_BattleArrayData {
    return this.lineUpChoices.over(this.role.m_battlearray)
  }

  resetBattlearray(battlearray: PTCL_T_Role_BattleArrayData): void {
    this.role.m_battlearray = battlearray
    this.showArrays()
  }

  private showArrays(): void {
    const { battleArrays } = this
    this.role.arrays = arraysOf(battleArrays)
    this.refreshSynRuneData(battleArrays)
    this.refreshSyncLegendGem(battleArrays)
    this.event('BATTLE_ARRAY_CHANGE', battleArrays)
  }

  refreshSynRuneData({ defineID, idData } = this.battleArrays): void {
    for (const [i, id] of idData.keys.entries())
      this.role.arrays.m_vecT_Role_RuneArrayData[id] = runesOf(id, idData.values[i].runeIndexData)
    this.event('RUNE_ARRAY_CHANGE', defineID)
  }

  refreshSyncLegendGem({ idData }: PTCL_T_Role_BattleArrayData): void {
    const gems = this.role.arrays.m_vecT_Role_LegendGemIndexData
    for (const [i, id] of idData.keys.entries())
      gems[id] = [...(gems[id] ?? []), ...idData.values[i].gemIndexData.values.map(gem => gem.gemUUID)]
  }

  /** The array of a tab. Tabs count from 0, arrays from 1. */
  getHerosOnTheBattlefieldOfBtnIndex(tab: number): VoHeroBattleArrayIDData | undefined {
    return this.role.arrays.m_vecT_Role_BattleArrayIDData[tab + 1]
  }

  putRuneIdxArrayByActivityId(key: number, runes: RuneMap): void {
    this.role.activityRunes.set(key, runesOf(key, runes))
  }

  getRunesOnTheVisuitBtnIndex(key: number): VoRunesArrayData | undefined {
    return this.role.activityRunes.get(key)
  }

  // --- heroes ---

  getHerosArmedGeneral(): VOItemHero[] {
    return this.held.all().filter(isHero)
  }

  /** Heroes in use of this quality; with a `mode` below 0 also of lower ones, above 0 also of higher ones. */
  getHerosByQuality(quality = 1, mode = 0): VOItemHero[] {
    return this.getHerosArmedGeneral().filter(({ baseData, heroData }) => {
      const side = Math.sign(baseData.quality - quality)
      return baseData.bag === BagKind.heroes && heroData?.startUsing && (!side || side === Math.sign(mode))
    })
  }

  /** Who stands in each slot of the default array; nothing for an empty one. */
  getDefaultSlots(): (VOItemHero | undefined)[] {
    const array = this.getHerosOnTheBattlefieldOfBtnIndex(this.role.arrays.m_defineID - 1)
    const slots = array?.m_vecT_Role_BattleArrayIndexData ?? []
    return slots
      .map(slot => this.getItemByUUID(slot.m_heroUUID))
      .map(item => (isHero(item) ? item : undefined))
  }

  /** The held heroes of the default array in the order of its slots, whatever battle there is or was. */
  getDefaultHeros(): VOItemHero[] {
    return this.getDefaultSlots().filter(isHero)
  }

  /** Whom the player takes into the next battle. */
  getHerosReadyForFight(): VOItemHero[] {
    return givenHeroes() ?? this.getDefaultHeros()
  }

  getHerosOtherCamp(): VOItemHero[] {
    return otherHeroes()
  }

  getHerosExtByCamp(): VOItemHero[] {
    return extraHeroes()
  }
}

/** The home edition may have a client text in place of the word. */
const textOf = (key: string): string =>
  (!isOverseas() && ClientTextControl.getInstance().getContentByName(key)) || key
