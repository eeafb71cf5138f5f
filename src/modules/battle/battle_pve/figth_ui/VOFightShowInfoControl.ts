import { word } from '@/globals/word'
import { MeControl } from '@/modules/me_data/MeControl'
import {
  CSVPveEquipLevelUpTableData,
  CSVPveEquipTableData,
  CSVStrengthLimitTableData,
} from '@/staticdata/skills'
import { single } from '@/utils/single'
import { VOPveControl } from '../../base/vos/VOPveControl'
import { bagRoom, VOPveEquipControl } from '../equip/VOPveEquipControl'
import { VOPveStrengthLimitControl } from '../strength_limit/VOPveStrengthLimitControl'

/** Of the team's fight value, for each level of a piece. */
const VALUE_PER_LEVEL = 0.15

/** In the words of a piece. */
const GAIN = /\+(\d+)%/

const textOf = (limitId: number): string => word(CSVStrengthLimitTableData.getData(limitId)!.des)

/** What the panels of a roguelike battle say of the bag. */
export class VOFightShowInfoControl {
  static readonly getInstance = single(() => new VOFightShowInfoControl())

  get m_isLifeVip(): boolean {
    return !!MeControl.getInstance().voRole.lifeTimeCard
  }

  /** One for each slot; nothing for a free one. */
  getEquipBagArrayList(): (CSVPveEquipTableData | undefined)[] {
    const bag = VOPveEquipControl.getInstance().getEquipBagArray()
    return Array.from({ length: bagRoom() }, (_, slot) => bag[slot]?.tableData)
  }

  /** Its strength limits that have words. */
  getEquipLimitIDVec({ strengthLimitVec }: CSVPveEquipTableData): number[] {
    return strengthLimitVec.filter(id => CSVStrengthLimitTableData.getData(id)?.des)
  }

  /** What this very level would add. An effect that the team's own equipment has already works only once. */
  offeredLinesOf(equip: CSVPveEquipTableData): string[] {
    const limits = VOPveStrengthLimitControl.getInstance()
    return this.getEquipLimitIDVec(equip)
      .filter(id => !limits.isOnly(id))
      .map(textOf)
  }

  /** What all its levels so far have added, from the first. What several add is told once, as their sum. */
  allLinesOf(equip: CSVPveEquipTableData): string[] {
    const sums = new Map<string, number>()
    for (const line of this.linesUpTo(equip)) {
      const percent = Number(GAIN.exec(line)?.[1] ?? 0)
      const gain = percent ? line.replace(GAIN, '+%') : line
      sums.set(gain, (sums.get(gain) ?? 0) + percent)
    }
    return [...sums].map(([line, percent]) => (percent ? line.replace('+%', `+${percent}%`) : line))
  }

  private linesUpTo(equip: CSVPveEquipTableData, isAsked = true): string[] {
    const base = CSVPveEquipTableData.getData(CSVPveEquipLevelUpTableData.getData(equip.id)?.baseEquipID ?? 0)
    const before = base && base.level < equip.level ? this.linesUpTo(base, false) : []
    if (!isAsked && !equip.isShowDesDetail) return before
    return [...before, ...new Set([...this.getEquipLimitIDVec(equip).map(textOf), word(equip.desDetail)])]
  }

  getBattleFigthValue(): number {
    const levels = this.getEquipBagArrayList().reduce((sum, equip) => sum + (equip?.level ?? 0), 0)
    const { fightPower = 0 } = VOPveControl.getInstance().m_playerInfoMe.roleInfo
    return Math.round(fightPower * (1 + VALUE_PER_LEVEL * levels))
  }
}
