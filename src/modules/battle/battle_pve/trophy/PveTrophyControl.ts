import { CSVTrophyLevelTableData } from '@/staticdata/skills'
import { single } from '@/utils/single'
import { EquipOffer } from '../equip/EquipOffer'
import { VOPveEquipControl } from '../equip/VOPveEquipControl'
import { trialHud } from '../vos/trialHud'

const UNREACHABLE = 99_999_999

const expOf = (level: number): number | undefined => CSVTrophyLevelTableData.getData(level)?.exp

/** Kills bring trophies, and each level of them a piece of equipment. */
export class PveTrophyControl {
  static readonly getInstance = single(() => new PveTrophyControl())

  private curLevel = 0
  private curExp = 0
  private nextExp = 0

  reset(): void {
    this.curLevel = 0
    this.curExp = expOf(0) ?? 0
    this.nextExp = expOf(1) ?? UNREACHABLE
  }

  /** One level a call, however much is left over; and none while the last one's piece is being chosen. */
  addExp(count: number): void {
    const offer = EquipOffer.getInstance()
    this.curExp += count
    if (this.curExp >= this.nextExp && !offer.equipIds.length) {
      this.curLevel++
      this.nextExp = expOf(this.curLevel + 1) ?? UNREACHABLE
      if (!VOPveEquipControl.getInstance().isMax()) offer.open()
    }
    trialHud.updataExp()
  }

  getCueLevel(): number {
    return this.curLevel
  }

  getCueLevelExp(): number {
    return expOf(this.curLevel) ?? 0
  }

  getNextLevelExp(): number {
    return expOf(this.curLevel + 1) ?? 0
  }

  getCueLevelExpSurplus(): number {
    return this.curExp - this.getCueLevelExp()
  }

  /** 0 at the last level. */
  getCueLevelExpSection(): number {
    return Math.max(0, this.getNextLevelExp() - this.getCueLevelExp())
  }

  destroy(): void {
    this.curLevel = this.curExp = this.nextExp = 0
  }
}
