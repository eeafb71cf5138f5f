import { CSVTrophyLevelTableData } from '@/staticdata/skills'
import { single } from '@/utils/single'
import { LevelByExp } from '../../base/vos/LevelByExp'
import { EquipOffer } from '../equip/EquipOffer'
import { VOPveEquipControl } from '../equip/VOPveEquipControl'
import { trialHud } from '../vos/trialHud'

const expOf = (level: number): number | undefined => CSVTrophyLevelTableData.getData(level)?.exp

/** Kills bring trophies, and each level of them a piece of equipment. */
export class PveTrophyControl extends LevelByExp {
  static readonly getInstance = single(() => new PveTrophyControl())

  constructor() {
    super(expOf)
  }

  reset(): void {
    this.beginAnew()
  }

  /** One level a call, however much is left over; and none while the last one's piece is being chosen. */
  addExp(count: number): void {
    const offer = EquipOffer.getInstance()
    this.curExp += count
    if (this.isNextReached && !offer.equipIds.length) {
      this.curLevel++
      if (!VOPveEquipControl.getInstance().isMax()) offer.open()
    }
    trialHud.updataExp()
  }

  destroy(): void {
    this.curLevel = this.curExp = 0
  }
}
