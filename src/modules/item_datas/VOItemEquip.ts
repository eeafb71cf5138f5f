/*
 * Joins the table rows of one piece of equipment with its server record, and tells how far it has
 * grown and may still grow. The item id picks the fixed rows, limits among them; the record then
 * picks the rows for level, star and step, so updateItemId has to run before updateServerData. The
 * limits form a chain: the player's level caps the level, the level row caps the stars, and the
 * star row caps the steps.
 */
import type { PTCL_T_Role_ItemData } from '@/modules/protocol/role'
import { game } from '@/modules/utils/game'
import {
  EquipLvTableDataUtils,
  EquipUpstepTableDataUtils,
  ItemStarTableDataUtils,
} from '@/modules/utils/items'
import {
  EquipLimitTableData,
  type EquipLvTableData,
  EquipTableData,
  EquipUpstepTableData,
  type ItemStarTableData,
  SuitTableData,
} from '@/staticdata/equipment'
import type { Equipment } from '@/utils/ItemUtils'
import { VOItemBase } from './VOItemBase'

/** By so many levels equipment may be ahead of its player. */
const LEVELS_AHEAD = 10

/** General equipment. It grows in level, star and step; "top" is where each ends, "can" where it ends for now. */
export class VOItemEquip extends VOItemBase implements Equipment {
  equipData: EquipTableData | undefined
  m_suitTableData: SuitTableData | undefined
  limitData: EquipLimitTableData | undefined
  levelData: EquipLvTableData | undefined
  starData: ItemStarTableData | undefined
  stepData: EquipUpstepTableData | undefined
  stepNextData: EquipUpstepTableData | undefined
  step = 0
  private m_starLevel = 0

  get starLevel(): number {
    return this.m_starLevel
  }

  override updateItemId(id: number): void {
    super.updateItemId(id)
    this.equipData = EquipTableData.getData(id)
    this.m_suitTableData = this.equipData && SuitTableData.getData(this.equipData.suitid)
    this.limitData = EquipLimitTableData.getData(id)
  }

  override updateServerData(record: PTCL_T_Role_ItemData): void {
    super.updateServerData(record)
    const { level, star, step } = this.serverData
    // An empty row stands in for a missing one, so stepNextData is undefined only at the top step.
    const rowOf = (at: number) => EquipUpstepTableDataUtils.getData(this.id, at) ?? new EquipUpstepTableData()
    this.levelData = EquipLvTableDataUtils.getEquipLvTableData(this.id, level)
    this.createStarDataByStarExp(star)
    // Has to be set before isTopStepLevel() below, which compares this field with the limit row.
    this.step = step
    this.stepData = rowOf(step)
    this.stepNextData = this.isTopStepLevel() ? undefined : rowOf(step + 1)
  }

  /**
   * Takes a star level, despite the name, and keeps row and level in step; serverData stays
   * untouched.
   */
  createStarDataByStarExp(star: number): void {
    this.starData = ItemStarTableDataUtils.getEquipStarTableDataByQualityAndLevel(this.id, star)
    this.m_starLevel = star
  }

  getAttrType(index = 0): number {
    return this.equipData?.attr[index]?.type ?? 0
  }

  getAttrValue(index = 0): number {
    return this.equipData?.attr[index]?.value ?? 0
  }

  getLevel(): number {
    return this.serverData.level || 1
  }

  /**
   * Without a limit row this and the other tops are 0, so the item counts as fully grown.
   */
  getTopStrengthLevel(): number {
    return this.limitData?.lvMax ?? 0
  }

  getTopStarLevel(): number {
    return this.limitData?.starMax ?? 0
  }

  getTopStepLevel(): number {
    return this.limitData?.upstepMax ?? 0
  }

  /**
   * With lvMax 100, a player at level 45 may go to 55, and one at 95 to 100.
   */
  getCanStrengthMaxLevel(): number {
    return Math.min(this.getTopStrengthLevel(), game.level() + LEVELS_AHEAD)
  }

  getCanStarMaxLevel(): number {
    return Math.min(this.getTopStarLevel(), this.levelData?.maxStarLevel ?? 0)
  }

  getCanStepMaxLevel(): number {
    return Math.min(this.getTopStepLevel(), this.starData?.maxUpstep ?? 0)
  }

  isCanStrengthMaxLevel(): boolean {
    return this.getLevel() >= this.getCanStrengthMaxLevel()
  }

  isCanStarMaxLevel(): boolean {
    return this.starLevel >= this.getCanStarMaxLevel()
  }

  isCanstepMaxLevel(): boolean {
    return this.step >= this.getCanStepMaxLevel()
  }

  isTopStrengthLevel(): boolean {
    return this.getLevel() >= this.getTopStrengthLevel()
  }

  isTopStarLevel(): boolean {
    return this.starLevel >= this.getTopStarLevel()
  }

  /**
   * True at the top also means that isCanstepMaxLevel() is true, since that cap never exceeds this
   * one.
   */
  isTopStepLevel(): boolean {
    return this.step >= this.getTopStepLevel()
  }
}
