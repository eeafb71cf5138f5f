import { AbsSkillMove } from './AbsSkillMove'

/** No way at all: it shows on the target and goes with it until it strikes, as lightning does. */
export class SkillMoveOnTarget extends AbsSkillMove {
  protected fly(): void {
    this.bullet.x = this.target.x
    this.bullet.y = this.target.y
  }
}
