/*
 * Holds a trainer's skills as clocks, with a separate counter for those that have charges. Adding
 * a skill creates both and links them, and each tick runs the clocks before the counters. A charge
 * used in a tick is therefore seen by its counter in that same tick.
 */
import { LogUtils } from '@/utils/LogUtils'
import { AbsBORole } from '../AbsBORole'
import { VOSkill } from '../vos/VOSkill'
import type { VOTrainer } from '../vos/VOTrainer'
import { TrainerSkillRefresher } from './TrainerSkillRefresher'
import { VOTrainerSkillTimes } from './VOTrainerSkillTimes'

/** Runs a trainer's skills and their charges. It has no states. */
export class BOTrainer extends AbsBORole<VOTrainer> {
  protected readonly states = {}
  private readonly skillVec: TrainerSkillRefresher[] = []
  /**
   * Only skills with charges have an entry, so an index here does not match one in `skillVec`.
   */
  private readonly skillTimesVec: VOTrainerSkillTimes[] = []

  constructor(record: VOTrainer) {
    super()
    this.voRole = record
  }

  addSkillByID(skillId: number): void {
    const trainer = this.voRole
    // A second copy would run a second clock for the same skill, so it is logged and ignored.
    if (trainer.m_voSkillActive.some(own => own.skillId === skillId))
      return void LogUtils.error(`skillID:${skillId} 已添加，请勿重复添加`)
    const skill = VOSkill.of(skillId)
    const row = skill?.getCSVSkillData()
    if (!skill || !row) return
    // The clock reads its cooldown right here, before the skill joins the trainer's active skills.
    const clock = new TrainerSkillRefresher(this, row)
    const charges = skill.getTimesData()
    trainer.m_voSkillActive.push(skill)
    trainer.setSkillEffectMap()
    this.skillVec.push(clock)
    if (charges) this.skillTimesVec.push(new VOTrainerSkillTimes(charges, clock, trainer))
  }

  updateSkillTimesData(): void {
    for (const charges of this.skillTimesVec) charges.updateData()
  }

  override refresh(elapsedMs: number): void {
    for (let i = 0; i < this.skillVec.length; i++) this.skillVec[i].refresh(elapsedMs)
    // A refill here makes the clock due, but the clocks have already run, so the skill is released
    // in the next tick at the earliest.
    for (let i = 0; i < this.skillTimesVec.length; i++) this.skillTimesVec[i].refresh(elapsedMs)
  }

  getSkillRefresher(): readonly TrainerSkillRefresher[] {
    return this.skillVec
  }

  getSkillTimeRefresher(): readonly VOTrainerSkillTimes[] {
    return this.skillTimesVec
  }

  getSkillTimeRefresherByID(skillId: number): VOTrainerSkillTimes | undefined {
    return this.skillTimesVec.find(charges => charges.tableData.id === skillId)
  }
}
