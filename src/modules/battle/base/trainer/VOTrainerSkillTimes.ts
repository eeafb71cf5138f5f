/*
 * Counts the refill time of a skill's charges and reports it to the HUD in every tick. Time runs
 * only while no charge is left.
 */
import type { CSVSkillTimesTableData } from '@/staticdata/skills'
import type { ITick } from '../ITick'
import { hud } from '../seams/hud'
import { CHARGE_SPEED, type VOTrainer } from '../vos/VOTrainer'
import type { TrainerSkillRefresher } from './TrainerSkillRefresher'

/** The charges of a trainer's skill. Once the last is used, all come back together. */
export class VOTrainerSkillTimes implements ITick {
  maxNum = 0
  cd = 0
  /** Milliseconds counted towards the refill. */
  curValue = 0

  constructor(
    readonly tableData: CSVSkillTimesTableData,
    readonly skill: TrainerSkillRefresher,
    private readonly trainer: VOTrainer,
  ) {
    // `maxNum` is 0 until this has run, so it must come before the charges are handed to the
    // clock.
    this.updateData()
    skill.times = this.maxNum
    skill.isTimesSkill = true
  }

  updateData(): void {
    const { cd, cdMin, maxNum } = this.tableData
    const speed = this.trainer.getCurrentAttributeByType(CHARGE_SPEED) / 10_000
    // Speed is in ten-thousandths. With a `cd` of 10000, 2500 gives 10000 / 1.25 = 8000 and -2500
    // gives 10000 * 1.25 = 12500. `cdMin` is the floor.
    this.cd = Math.max(speed >= 0 ? cd / (1 + speed) : cd * (1 - speed), cdMin)
    this.maxNum = Math.max(1, maxNum)
  }

  isCanAddTimes(): boolean {
    return this.skill.times < 1
  }

  refresh(elapsedMs: number): void {
    const { skill } = this
    if (this.isCanAddTimes()) this.curValue += elapsedMs
    if (this.isCanAddTimes() && this.curValue >= this.cd) {
      this.curValue = 0
      skill.times = this.maxNum
      // The first release after a refill does not wait for the skill's own cooldown as well.
      skill.activeSkill()
    }
    hud.updateTrainerSkillCD(
      this.trainer.campId,
      this.curValue,
      this.cd,
      skill.times,
      this.maxNum,
      this.isCanAddTimes(),
    )
  }
}
