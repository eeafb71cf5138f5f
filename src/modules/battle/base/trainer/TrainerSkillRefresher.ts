/*
 * Counts a trainer skill's cooldown and releases the skill when it is due. The clock runs only
 * while the battle is in play. A release can fire a bullet, add buffs and set off effects on
 * squares. For a skill with charges, `VOTrainerSkillTimes` shares `times`: this class takes
 * charges away and that one refills them.
 */
import type { CSVSkillTableData } from '@/staticdata/skills'
import { PveBuffUtils } from '../buff/PveBuffUtils'
import { PveBulletControl } from '../bullet/PveBulletControl'
import type { ITick } from '../ITick'
import { EffectType } from '../skilleffect/effectTypes'
import { PveStateControl } from '../state/PveStateControl'
import { effects } from '../tower/asking'
import { FindTargetUtils } from '../utils/FindTargetUtils'
import { SkillParamStructUtils } from '../utils/SkillParamStructUtils'
import type { BOTrainer } from './BOTrainer'

/** The clock of a trainer's skill. One without a `cdTime` only carries effects. */
export class TrainerSkillRefresher implements ITick {
  /** The charges that are left, if it has any. */
  times = 0
  /**
   * Set by `VOTrainerSkillTimes`. While false, `times` is ignored and the cooldown alone decides.
   */
  isTimesSkill = false
  private readonly cd: number
  private passed: number

  constructor(
    private readonly bo: BOTrainer,
    private readonly skill: CSVSkillTableData,
  ) {
    this.cd = SkillParamStructUtils.getCurrentAttributeByType(skill.cdTime, bo.voRole)
    // This is time already counted, not time to wait: with a `cd` of 5000 and 3000 here, the skill
    // is first due after 2000 ms.
    this.passed = SkillParamStructUtils.getCurrentAttributeByType(skill.cdTimeInit, bo.voRole)
  }

  getSkillData(): CSVSkillTableData {
    return this.skill
  }

  getSkillCurrentCDValue(): number {
    return this.passed
  }

  setTrainerCDSkillPass(ms: number): void {
    this.passed = ms
  }

  /** Makes the skill due at once. */
  activeSkill(): void {
    this.passed = this.cd
  }

  /** A shot waits for a monster, so that no charge is wasted. */
  refresh(elapsedMs: number): void {
    if (!this.cd || !PveStateControl.getInstance().isPlay()) return
    // The cap drops any surplus: 900 + 250 with a `cd` of 1000 gives 1000, and the extra 150 is
    // not carried over. A long tick thus releases once at most.
    this.passed = Math.min(this.passed + elapsedMs, this.cd)
    if (this.passed < this.cd || (this.isTimesSkill && this.times < 1)) return
    const { skill, bo } = this
    const trainer = bo.voRole
    const target = FindTargetUtils.getMonsterByType(skill.typeFindEnemy, trainer, skill)?.voRole
    // Leaving before the reset keeps the skill due, so it looks for a target again in the next
    // tick.
    if (skill.isBullet && !target) return
    this.passed = 0
    if (this.isTimesSkill) this.times--
    if (skill.isBullet && target) PveBulletControl.getInstance().addBullet(skill.id, trainer, target)
    PveBuffUtils.addBuffs(skill.buffsInitSkillStart, bo, trainer, target)
    effects().check(trainer, trainer, skill, EffectType.trainerSquares, false)
  }
}
