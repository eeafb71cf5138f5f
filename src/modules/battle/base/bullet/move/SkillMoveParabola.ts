import { AbsSkillMove } from './AbsSkillMove'

/** Points a second squared. */
const G = 4000

/** Thrown: it rises above the straight line and falls back on it. */
export class SkillMoveParabola extends AbsSkillMove {
  protected fly(time: number): void {
    const { bornX, bornY, csvSkillData } = this.bullet
    const seconds = time / 1000
    const upwards = (-G / 2) * (csvSkillData.flyDuration / 1000)
    const height = (upwards + (G / 2) * seconds) * seconds
    this.stepTo(bornX + time * this.speedX, bornY + time * this.speedY + height)
  }
}
