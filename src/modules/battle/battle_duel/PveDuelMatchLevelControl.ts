import { CSVDuelMatchFigthPlayerLevel } from '@/staticdata/matches'
import { single } from '@/utils/single'
import { Camp } from '../base/kinds'
import { hud } from '../base/seams/hud'
import { effectRecord, sendEffects } from '../base/skilleffect/effectRecords'
import { LevelByExp } from '../base/vos/LevelByExp'
import { PveDuelMatchControl } from './PveDuelMatchControl'
import { PveDuelMatchSkillControl } from './PveDuelMatchSkillControl'

const expAt = (level: number): number | undefined => CSVDuelMatchFigthPlayerLevel.getData(level)?.exp

/** The spirit's experience, and the level that it has reached by it. */
export class PveDuelMatchLevelControl extends LevelByExp {
  static readonly getInstance = single(() => new PveDuelMatchLevelControl())

  constructor() {
    super(expAt)
  }

  reset(): void {
    this.beginAnew()
  }

  /** It rises by one level at most. A further one waits for the next call. */
  addExp(amount: number): void {
    this.curExp += amount
    if (this.isNextReached) this.rise()
    hud.updataDuelPlayer()
  }

  addExpSendNotice(amount: number): void {
    this.addExp(amount)
    if (amount > 0) sendEffects(Camp.own, effectRecord('duelExperience', this.curExp))
  }

  destroy(): void {
    this.curLevel = this.curExp = 0
  }

  private rise(): void {
    const skills = PveDuelMatchSkillControl.getInstance()
    const row = skills.getDuelSkillTableDataByLevel(++this.curLevel, PveDuelMatchControl.getInstance().evilId)
    if (!row?.duleSkill) return
    skills.releaseSkill(row.duleSkill)
    hud.duelSkillReleased(row)
  }
}
