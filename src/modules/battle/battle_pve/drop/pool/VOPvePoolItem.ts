import { Camp } from '@/modules/battle/base/kinds'
import type { VOBattleHero } from '@/modules/battle/base/vos/VOBattleHero'
import { VOPveControl } from '@/modules/battle/base/vos/VOPveControl'
import type { CSVPveEquipPoolTableData } from '@/staticdata/skills'
import { ObjectPoolItemUtils } from '@/utils/ObjectPoolItemUtils'
import { VOPveEquipControl } from '../../equip/VOPveEquipControl'

/** A piece that may be offered. */
export class VOPvePoolItem {
  static readonly pool = new ObjectPoolItemUtils(VOPvePoolItem)

  declare poolTable: CSVPveEquipPoolTableData
  equipId = 0
  weight = 0
  isFull = false

  /** Its weight goes by how many heroes of the deck it is for, so nothing useless is offered. */
  updateSourceNumAndWeight(): void {
    const { weightVec, maxNum, sourceVec } = this.poolTable
    this.weight = weightVec[Math.min(heroesOfJobs(sourceVec).length, weightVec.length - 1)] ?? 0
    this.isFull = this.weight <= 0 || VOPveEquipControl.getInstance().countOf(this.equipId) >= maxNum
  }
}

/** Of the player's deck. No jobs stand for all. */
export const heroesOfJobs = (jobs: readonly number[]): VOBattleHero[] =>
  VOPveControl.getInstance()
    .getBattleHeroList(Camp.own)
    .filter(({ voItemHero }) => !jobs.length || jobs.includes(voItemHero.heroData.heroJob))
