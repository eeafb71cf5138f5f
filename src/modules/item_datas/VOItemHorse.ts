import { FlagBloodUtils } from '@/modules/utils/pve'
import type { StructAttribute } from '@/staticdata/cells'
import { FlagTableData } from '@/staticdata/guild'
import { VOItemBase } from './VOItemBase'

type Blood = Readonly<StructAttribute> & { readonly quality: number }

/** A mount. Each of its levels is an item of its own. No record tells of bloodlines or a rider, so it has none. */
export class VOItemHorse extends VOItemBase {
  horseData: FlagTableData | undefined
  m_changedMark = false

  override updateItemId(id: number): void {
    super.updateItemId(id)
    this.horseData = FlagTableData.getData(id)
  }

  getHorseLevel(): number {
    return this.horseData?.level ?? 0
  }

  isMaxLevel(): boolean {
    return !this.horseData?.nextid
  }

  /** The level of the last row that its own one leads to. */
  getMaxLevel(): number {
    const passed = new Set<FlagTableData>()
    for (let row = this.horseData; row && !passed.has(row); row = FlagTableData.getData(row.nextid))
      passed.add(row)
    return [...passed].at(-1)?.level ?? 0
  }

  isHaveRefineTalent(): boolean {
    return !!FlagBloodUtils.getFlagBloodPositionArrayByID(this.id)
  }

  /** A mount always counts as changed. */
  getChangeMark(): boolean {
    this.m_changedMark = true
    return true
  }

  resetChangemark(): void {
    this.m_changedMark = false
  }

  getHeroVO(): undefined {}

  getFlagBloodArray(): readonly Blood[] {
    return []
  }

  getFlagBloodRandArray(): readonly Blood[] {
    return []
  }

  getFlagBloodIsLockByID(_id: number): boolean {
    return false
  }

  getPositionByFlagBloodID(_id: number): number {
    return -1
  }

  getBloodNumGreaterQuality(quality: number): number {
    return this.getFlagBloodArray().filter(blood => blood.quality >= quality).length
  }
}
