/*
 * Holds one skill per camp and drives their cooldowns in fixed steps, however long a tick is.
 * Subclasses fill and empty the slots through put and remove, and say in coolDown what one step
 * does. Both camps share a single countdown.
 */
import type { ITick } from '../ITick'
import { CAMPS } from '../kinds'
import { Units } from '../Units'
import type { VOPlayerSkill } from '../vos/VOPlayerSkill'
import type { VOTower } from '../vos/VOTower'
import type { BOPlayerSkill } from './BOPlayerSkill'

/** How far a cooldown comes at a time. */
export const PASS_MS = 100

/** The skills that players release, one for each camp at the most. */
export abstract class CampSkills implements ITick {
  private readonly byCamp = new Units<BOPlayerSkill>()
  private untilPass = PASS_MS

  /** Called for each skill, whenever `PASS_MS` have passed. */
  protected abstract coolDown(record: VOPlayerSkill): void

  getBOPlayerSkillByCamp(camp: number): BOPlayerSkill | undefined {
    return this.byCamp.get(camp)
  }

  refresh(elapsedMs: number): void {
    this.untilPass -= elapsedMs
    if (this.untilPass > 0) return
    // Adding keeps the overshoot: with 10 left, a tick of 16 gives -6 and then 94. A call makes
    // one step at most, so a longer tick is caught up over the following calls.
    this.untilPass += PASS_MS
    const skills = this.byCamp.list
    for (let i = 0; i < skills.length; i++) this.coolDown(skills[i].voRole)
  }

  checkPlayerBuffTowerAddBuff(tower: VOTower, buffType: number): void {
    this.getBOPlayerSkillByCamp(tower.campId)?.handToTower(tower, buffType)
  }

  destroy(): void {
    for (const camp of CAMPS) this.remove(camp)
    this.untilPass = PASS_MS
  }

  protected put(camp: number, skill: BOPlayerSkill): void {
    this.byCamp.add(camp, skill)
    // The new skill's first step thus comes a whole PASS_MS later, and the other camp's current
    // step starts over with it.
    this.untilPass = PASS_MS
  }

  protected remove(camp: number): void {
    // Buffs go first, while the skill can still be found by its camp.
    this.getBOPlayerSkillByCamp(camp)?.shedBuffs()
    this.byCamp.remove(camp)
  }

  protected handedOn(camp: number, buffType: number): number {
    return this.getBOPlayerSkillByCamp(camp)?.handedOn(buffType) ?? 0
  }
}
