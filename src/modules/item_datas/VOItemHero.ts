import type { PTCL_T_Role_ItemData } from '@/modules/protocol/role'
import { game } from '@/modules/utils/game'
import { HeroSkinGroupTableDataUtils } from '@/modules/utils/HeroSkinGroupTableDataUtils'
import { ItemHeroLevelTableDataUtils } from '@/modules/utils/heroes'
import { ItemHeroPithTableDataUtils } from '@/modules/utils/items'
import type { ItemEquipSuitTableData } from '@/staticdata/equipment'
import {
  type ItemHeroLevelTableData,
  ItemHeroTableData,
  ItemMythHeroTableData,
  OWN_LOOK,
} from '@/staticdata/heroes'
import { ItemTableData } from '@/staticdata/items'
import type { Int64 } from '@/utils/Int64'
import { sumOf } from '@/utils/sumOf'
import { HeroQuality, ItemType } from './itemKinds'
import { VOHeroEquip } from './VOHeroEquip'
import { VOHeroSkin } from './VOHeroSkin'
import { type RealItem, VOItemBase } from './VOItemBase'
import { VOItemControl } from './VOItemControl'
import { VOItemFactory } from './VOItemFactory'
import type { HeroInfo } from './VOItemInfoData'

/** By quality: what a hero weighs in a list to choose from, and what it weighs once it is chosen. */
const CHOICE_WEIGHTS: Readonly<Record<number, { free: number; chosen: number }>> = {
  1: { free: 10_000, chosen: 1 },
  2: { free: 100_000, chosen: 20 },
  3: { free: 1_000_000, chosen: 300 },
  4: { free: 10_000_000, chosen: 4000 },
}

interface ChosenHero {
  readonly m_heroData?: { readonly heroID: number }
}

const bag = (): VOItemControl => VOItemControl.getInstance()

/** A hero. What it wears is looked up when it is asked for: the pieces may reach the bag after their hero. */
export class VOItemHero extends VOItemBase {
  declare baseData: ItemTableData
  heroData: ItemHeroTableData | undefined
  levelData: ItemHeroLevelTableData | undefined
  m_mythHeroData: ItemMythHeroTableData | undefined
  starCount = 0
  starLevel = 0
  starExpCur = 0
  m_sortWeight = 0
  m_heroSortWeight = 0
  private givenSkinGroup: number | undefined
  private m_state = 0

  override updateItemId(id: number): void {
    super.updateItemId(id)
    this.heroData = ItemHeroTableData.getData(id)
    this.m_mythHeroData = ItemMythHeroTableData.getData(id)
  }

  override updateServerData(record: PTCL_T_Role_ItemData): void {
    super.updateServerData(record)
    const { level, star, exp } = this.serverData
    this.levelData = ItemHeroLevelTableDataUtils.getHeroLevelDataByIDAndLevel(this.id, level)
    this.starCount = this.starLevel = star
    this.starExpCur = exp
    this.givenSkinGroup = undefined
  }

  override resetToPool(): void {
    this.m_sortWeight = this.m_heroSortWeight = this.m_state = 0
    super.resetToPool()
  }

  get state(): number {
    return this.m_state
  }

  set state(state: number) {
    if (state !== this.m_state) this.ownedItems.setChangeMark()
    this.m_state = state
  }

  // --- looks ---

  /** That of the skin that it wears, unless a list has given it another one. */
  get m_heroSkinGroupId(): number {
    return this.givenSkinGroup ?? this.wearSkin?.heroSkinTab?.heroSkinGroupID ?? 0
  }

  set m_heroSkinGroupId(group: number) {
    this.givenSkinGroup = group
  }

  get wearSkin(): VOHeroSkin | undefined {
    return held(this.info?.itemHeroSkinInfoData.values, VOHeroSkin)[0]
  }

  /** Its figure, in the skin that it wears: a row of `CSVHeroAvataTableData`. */
  get avatarId(): number {
    const group = HeroSkinGroupTableDataUtils.getHeroSkinGroupTableData(this.id, this.m_heroSkinGroupId)
    return group?.skinAvataID[0] ?? this.id
  }

  /** The player's skins for this hero. */
  get heroSkinList(): VOHeroSkin[] {
    const skins = bag().getItemsByType(ItemType.heroSkin)
    return skins.filter((skin): skin is VOHeroSkin => skin instanceof VOHeroSkin && skin.heroID === this.id)
  }

  getHeroIcon(small = false): string {
    const skin = small ? '' : this.skinIcon()
    return skin || this.unskinnedIcon(small)
  }

  /** As any player may have it, whatever the bag holds. */
  getIconInSkin(groupId: number): string {
    return this.iconOfSkin(groupId) || this.unskinnedIcon(false) || this.getIcon()
  }

  private unskinnedIcon(small: boolean): string {
    const lastStep = this.heroData?.superSkillStep.at(-1)
    if (!lastStep || this.serverData.level < lastStep.heroLevel) return this.getIcon(small)
    return small ? this.baseData.superAwakenIconSmall : this.baseData.superAwakenIcon
  }

  private skinIcon(): string {
    return bag().getItemByStaticId(this.id) ? this.iconOfSkin(this.m_heroSkinGroupId) : ''
  }

  private iconOfSkin(groupId: number): string {
    if (groupId <= OWN_LOOK) return ''
    const group = HeroSkinGroupTableDataUtils.getHeroSkinGroupTableData(this.id, groupId)
    return ItemTableData.getData(group?.heroPermanentSkinID || (group?.heroSkinID[0] ?? 0))?.icon ?? ''
  }

  // --- growing ---

  /** What stands in for its cards; the count is how many make one card. */
  get heroPith(): RealItem | undefined {
    const pith = ItemHeroPithTableDataUtils.getConfigByQuality(this.baseData.quality)
    return pith && VOItemFactory.createItemDataBy(pith.pithId, false, pith.convertCount)
  }

  /** The cards that are still missing for the next level; nothing at the last one. */
  get levelupInfo(): { readonly count: number } | undefined {
    const { heroCard = 0, needCount = 0 } = this.levelData ?? {}
    if (!heroCard) return undefined
    // The hero itself is one of its stack, and can't be spent.
    const spare = Math.max(0, bag().getCountByStaticId(heroCard) - (heroCard === this.id ? 1 : 0))
    return { count: Math.max(0, needCount - spare) }
  }

  /** How many of the heroes that call this myth hero the player holds. */
  getCarryHeroNum(): number {
    return this.m_mythHeroData?.linkHeros.filter(id => bag().getItemByStaticId(id)).length ?? 0
  }

  // --- equipment ---

  /** Its own suits, if it wears pieces of them, the fullest first; nothing without one. Others have no effects on it. */
  get m_equipSuitIDVec(): ItemEquipSuitTableData[] | undefined {
    const suits = [...new Set(this.wornPieces().flatMap(piece => piece.m_suitTab ?? []))]
    const own = suits.filter(({ specialHero }) => specialHero === this.id)
    const worn = (suit: ItemEquipSuitTableData) => this.getContainEquipSuitID(suit)?.length ?? 0
    return own.length ? own.sort((a, b) => worn(b) - worn(a)) : undefined
  }

  /** The levels of all its attribute equipment. */
  get m_equipmentTotalLev(): number {
    const groups = this.serverData.itemInfoData.itemHeroAttrLevelUpData.values[0]?.itemHeroAttrLevelUp
    return sumOf(groups?.values ?? [], ({ level }) => level)
  }

  getContainEquipSuitID(suit: Pick<ItemEquipSuitTableData, 'equipVec'>): VOHeroEquip[] | undefined {
    const pieces = this.wornPieces().filter(piece => suit.equipVec.includes(piece.id))
    return pieces.length ? pieces : undefined
  }

  /** Of the suit that is named: a piece of another one adds nothing to it. */
  getEquipAllSuitPiece(): number {
    const suit = this.m_equipSuitIDVec?.[0]
    return (suit && this.getContainEquipSuitID(suit)?.length) ?? 0
  }

  getSuitTabOrderUpName(): string {
    return this.m_equipSuitIDVec?.[0].suitName ?? ''
  }

  /** A suit resounds on its own hero who wears all of it, as high as the fewest stars among its pieces. */
  getEquipSuitResonanceLevel(suitId: number): number {
    const suit = this.m_equipSuitIDVec?.find(({ id }) => id === suitId)
    const pieces = suit && this.getContainEquipSuitID(suit)
    if (!pieces || pieces.length < suit.equipVec.length) return 0
    return Math.min(...pieces.map(piece => piece.serverData.star))
  }

  private get info(): HeroInfo | undefined {
    return this.serverData.itemHeroInfoData.itemHeroInfoData.getObj(this.id)
  }

  wornPieces(): VOHeroEquip[] {
    const uuids = this.info?.itemHeroEquipInfoData.values.map(slot => slot.equipUUID)
    return held(uuids, VOHeroEquip)
  }

  wornAt(position: number): VOHeroEquip | undefined {
    return this.wornPieces().find(({ equipTabData }) => equipTabData?.pos === position)
  }

  // --- places in lists ---

  /** For heroes that the player lacks, lightest first: those that can be had come before those that are locked. */
  updateSortWeight(): void {
    const { quality } = this.baseData
    if (!this.isUnlocked) this.m_sortWeight = quality + 100 * this.heroData!.unlockGrade
    else this.m_sortWeight = quality === HeroQuality.myth ? quality - this.getCarryHeroNum() : 10 * quality
  }

  /** For the player's heroes, heaviest first. */
  updateSortWeightByQualityAndLvHeroPage(byLevel = 0): void {
    const { quality } = this.baseData
    const { level } = this.serverData
    if (quality === HeroQuality.myth && !this.isMe) this.m_heroSortWeight = quality
    else this.m_heroSortWeight = byLevel ? quality + 1000 * level : 1000 * quality + level
  }

  updateHeroCardSortWeight(hero: VOItemHero): void {
    if (!hero.isMe) this.m_sortWeight = hero.isUnlocked ? 10 : 1000
    else if (!hero.levelData?.cost.length) this.m_sortWeight = 900
    else this.m_sortWeight = game.canLevelUp(hero) ? 500 : 300
  }

  /** Adds to the weight that there is; a hero that is chosen already sinks below all others. */
  heroSortByQuityAndLevel(hero: VOItemHero, chosen?: readonly ChosenHero[]): void {
    const { quality } = hero.baseData
    const weights = CHOICE_WEIGHTS[quality]
    if (!weights) return
    const level = hero.levelData?.heroLevel ?? 0
    if (chosen?.some(entry => entry.m_heroData?.heroID === hero.id))
      this.m_sortWeight = weights.chosen + level
    else this.m_sortWeight += weights.free + quality * level
  }

  private get isUnlocked(): boolean {
    return game.maxGrade() >= (this.heroData?.unlockGrade ?? 0)
  }
}

function held<Item extends RealItem>(uuids: readonly Int64[] | undefined, kind: new () => Item): Item[] {
  const items = (uuids ?? []).map(uuid => bag().getItemByUUID(uuid))
  return items.filter((item): item is Item => item instanceof kind)
}
