/*
 * Keeps the bag of equipment for one battle, together with the pool rows from which new pieces are
 * offered. addEquip checks a piece, puts it into the bag, grants its strengths and then tells the
 * HUD. The bag and the pool depend on each other: the pool's conditions and limits read the bag,
 * while isMax asks the pool whether anything can still be offered. reset must run before the first
 * offer, since it fills the pool rows.
 */
import { game } from '@/modules/utils/game'
import { CSVPveEquipPoolTableDataUtils } from '@/modules/utils/pve'
import { setting } from '@/modules/utils/setting'
import {
  CSVPveEquipLevelUpTableData,
  type CSVPveEquipPoolTableData,
  CSVPveEquipTableData,
} from '@/staticdata/skills'
import { single } from '@/utils/single'
import { TRIAL_POOL } from '../../base/rules'
import { VOPveControl } from '../../base/vos/VOPveControl'
import { VOPvePoolControl } from '../drop/pool/VOPvePoolControl'
import { VOPveFunctionControl } from '../pve_function/VOPveFunctionControl'
import { VOPveStrengthLimitControl } from '../strength_limit/VOPveStrengthLimitControl'
import { trialHud } from '../vos/trialHud'

const MORE_LEVELS = 3

export interface VOPveEquipItem {
  readonly sourceModule: number
  readonly tableData: CSVPveEquipTableData
}

export const bagRoom = (): number => setting('pve_equip_max_num')

function rowOf(equipId: number): CSVPveEquipTableData | undefined {
  const row = CSVPveEquipTableData.getData(equipId)
  if (!row) game.hintError(`未配置装备ID：CSVPveEquipTableData:${equipId}`)
  return row
}

/** The equipment that a roguelike battle has brought so far. It ends with the battle. */
export class VOPveEquipControl {
  static readonly getInstance = single(() => new VOPveEquipControl())

  /** The pieces above level 4 that the player's functions open. */
  readonly m_moreLevelMap = new Set<number>()
  private readonly m_equipVec: VOPveEquipItem[] = []
  private readonly m_poolVec: CSVPveEquipPoolTableData[] = []

  /** After the functions have been read. */
  reset(): void {
    this.destroy()
    const side = VOPveControl.getInstance().getHomeAway()
    for (const { equipID } of VOPveFunctionControl.getInstance().getSubMapByType(side, MORE_LEVELS))
      this.m_moreLevelMap.add(equipID)
    CSVPveEquipPoolTableDataUtils.getArrayByType(TRIAL_POOL, this.m_poolVec)
  }

  /** An upgrade takes the place of its base, whose strengths stay. */
  addEquip(source: number, equipId: number): void {
    const tableData = rowOf(equipId)
    if (!tableData) return
    if (this.isMax()) return void game.hintError('装备已达到最大数量')
    const baseId = CSVPveEquipLevelUpTableData.getData(equipId)?.baseEquipID
    // Both rows are checked before the bag changes, so a missing one leaves it as it was.
    if (baseId !== undefined && !rowOf(baseId)) return
    // With A, B, C in the bag, an upgrade of B gives slot 1 and lands between A and C. A piece
    // without a base, or whose base is not held, gets -1 and goes to the end.
    const slot = baseId === undefined ? -1 : this.removeEquip(baseId)
    this.m_equipVec.splice(slot < 0 ? this.m_equipVec.length : slot, 0, { sourceModule: source, tableData })
    for (const id of tableData.strengthLimitVec)
      VOPveStrengthLimitControl.getInstance().addStrength(
        source,
        id,
        VOPveControl.getInstance().getHomeAway(),
      )
    trialHud.updateDataEquip()
  }

  /** Gives the slot that it had; -1 if it was not there. */
  removeEquip(equipId: number): number {
    // Only the first match is taken out; further copies of the same piece stay.
    const slot = this.m_equipVec.findIndex(({ tableData }) => tableData.id === equipId)
    if (slot >= 0) this.m_equipVec.splice(slot, 1)
    return slot
  }

  countOf(equipId: number): number {
    return this.m_equipVec.reduce((count, { tableData }) => count + Number(tableData.id === equipId), 0)
  }

  /** Full, and nothing in it can be upgraded. */
  isMax(): boolean {
    // The pool is built only when the bag is full. Building it recycles the candidates of the
    // previous call, so no caller may hold on to them across isMax or addEquip.
    return this.m_equipVec.length >= bagRoom() && !VOPvePoolControl.getInstance().getEquipVOPoolArray().length
  }

  getBaseEquipArray(): readonly CSVPveEquipPoolTableData[] {
    return this.m_poolVec
  }

  getEquipBagArray(): readonly VOPveEquipItem[] {
    return this.m_equipVec
  }

  destroy(): void {
    // The arrays are emptied in place, so whoever got one from a getter sees it empty too.
    this.m_equipVec.length = this.m_poolVec.length = 0
    this.m_moreLevelMap.clear()
  }
}
