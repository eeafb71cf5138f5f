import { VOHeroEquip } from '@/modules/item_datas/VOHeroEquip'
import type { RealItem } from '@/modules/item_datas/VOItemBase'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { ItemEquipTableDataUtils } from '@/modules/utils/equipment'
import { ItemEquipPieceTableData } from '@/staticdata/equipment'
import { sumOf } from '@/utils/sumOf'
import { nextStarOf } from '../equip_forge/stars'
import { afterGain, type ExpOfLevel, expAsFood, type Progress } from '../equipRules'
import { VoItemHeroEquipBagControl } from '../vos/VoItemHeroEquipBagControl'

/** From this quality on the player is asked before it is eaten. */
const PRECIOUS = 4
const IRREPLACEABLE = 5

/** The copies in it would be lost. */
const isForged = (food: RealItem): boolean => food instanceof VOHeroEquip && food.starLevel > 0

export const expOfLevels =
  ({ id }: VOHeroEquip): ExpOfLevel =>
  level =>
    ItemEquipTableDataUtils.getItemHeroEquipLevelTableData(id, level)?.exp ?? 0

const expOfOne = (food: RealItem): number =>
  food instanceof VOHeroEquip
    ? expAsFood(food.serverData, expOfLevels(food))
    : (ItemEquipPieceTableData.getData(food.id)?.exp ?? 0)

/** What the player has chosen to feed to a piece, and what would come of it. */
export class Meal {
  private readonly amounts = new Map<RealItem, number>()

  constructor(readonly piece: VOHeroEquip) {}

  get exp(): number {
    return sumOf([...this.amounts], ([food, amount]) => amount * expOfOne(food))
  }

  get maxLevel(): number {
    return ItemEquipTableDataUtils.getItemEquipHasStarMaxLevel(this.piece)
  }

  get outcome(): Progress {
    return afterGain(this.piece.serverData, this.exp, this.maxLevel, expOfLevels(this.piece))
  }

  /** More would be wasted. */
  get isFull(): boolean {
    return this.outcome.level >= this.maxLevel
  }

  get isWasteful(): boolean {
    const { id, serverData } = this.piece
    const needed = ItemEquipTableDataUtils.getItemHeroMaxLvExpByCurLevel(id, serverData.level, this.maxLevel)
    return serverData.exp + this.exp > needed
  }

  get isPrecious(): boolean {
    return [...this.amounts.keys()].some(food => food.baseData.quality >= PRECIOUS || isForged(food))
  }

  /** Of experience its amount, of a piece the experience that it carries. */
  get cost(): [RealItem, number][] {
    return [...this.amounts].map(([food, amount]) => [
      food,
      food instanceof VOHeroEquip ? expOfOne(food) : amount,
    ])
  }

  amountOf(food: RealItem): number {
    return this.amounts.get(food) ?? 0
  }

  /** No more than is held. */
  add(food: RealItem, amount = 1): void {
    if (!this.isFull) this.amounts.set(food, Math.min(food.count, this.amountOf(food) + amount))
  }

  remove(food: RealItem): void {
    this.amounts.delete(food)
  }

  /** Adds from the front of the list until one more level is reached. What the usual team would wear isn't eaten. */
  fillLevel(foods: readonly RealItem[]): void {
    const { level } = this.outcome
    const team = VOItemControl.getInstance().getDefaultHeros()
    const awaited: ReadonlySet<RealItem> = VoItemHeroEquipBagControl.getInstance().awaitedBy(team)
    for (const food of foods.filter(food => !this.isSpared(food) && !awaited.has(food))) {
      const { level: reached, exp } = this.outcome
      if (reached > level) return
      this.add(food, Math.ceil((expOfLevels(this.piece)(level) - exp) / expOfOne(food)))
    }
  }

  /** Never added but by the player's own tap: what is rare, and copies that a piece in use waits for. */
  private isSpared(food: RealItem): boolean {
    if (food.baseData.quality >= IRREPLACEABLE || isForged(food)) return true
    if (!(food instanceof VOHeroEquip)) return false
    const isInUse = (piece: RealItem) =>
      piece instanceof VOHeroEquip && (piece === this.piece || !!piece.bundleHero) && !!nextStarOf(piece)
    return !!food.m_suitTab || VOItemControl.getInstance().getItemArrByStaticID(food.id).some(isInUse)
  }
}
