import { CSVDuelMatchFigthPlayerLevel } from '@/staticdata/matches'
import { single } from '@/utils/single'
import { Camp } from '../base/kinds'
import { hud } from '../base/seams/hud'
import { effectRecord, sendEffects } from '../base/skilleffect/effectRecords'
import { PveDuelMatchControl } from './PveDuelMatchControl'
import { PveDuelMatchSkillControl } from './PveDuelMatchSkillControl'

const expAt = (level: number): number | undefined => CSVDuelMatchFigthPlayerLevel.getData(level)?.exp

/** The spirit's experience, and the level that it has reached by it. */
export class PveDuelMatchLevelControl {
  static readonly getInstance = single(() => new PveDuelMatchLevelControl())

  curLevel = 0
  curExp = 0

  reset(): void {
    this.curLevel = 0
    this.curExp = this.getCueLevelExp()
  }

  /** It rises by one level at most. A further one waits for the next call. */
  addExp(amount: number): void {
    this.curExp += amount
    if (this.curExp >= (expAt(this.curLevel + 1) ?? Infinity)) this.rise()
    hud.updataDuelPlayer()
  }

  addExpSendNotice(amount: number): void {
    this.addExp(amount)
    if (amount > 0) sendEffects(Camp.own, effectRecord('duelExperience', this.curExp))
  }

  getCueLevelExp(): number {
    return expAt(this.curLevel) ?? 0
  }

  getCueLevelExpSurplus(): number {
    return this.curExp - this.getCueLevelExp()
  }

  /** 0 at the last level. */
  getCueLevelExpSection(): number {
    return (expAt(this.curLevel + 1) ?? this.getCueLevelExp()) - this.getCueLevelExp()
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
