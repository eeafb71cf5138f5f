import { CSVSkillTableData } from '@/staticdata/skills'
import { EffectPlace } from '../actions/effectKinds'
import { PveBulletControl } from '../bullet/PveBulletControl'
import { PveTrapControl } from '../pathunit/controls'
import { show } from '../seams/show'
import type { VOTower } from '../vos/VOTower'
import { AbsTowerEffect } from './AbsTowerEffect'
import { actions, fire, monsterFor } from './deeds'
import { EffectType } from './effectTypes'
import { PveSkillEffectControl } from './PveSkillEffectControl'

/**
 * Lays p3 traps of the skill p2, or else fires the bullet p1 at the leading monster. A copy does it: the piece may
 * be merging away.
 */
export class PveSkillEffectTowerReleaseSkillMix extends AbsTowerEffect {
  check(): void {
    const { p1, p2, p3 } = this.row
    if (p2 && p3) this.layTraps(this.tower.cloneTower())
    else if (p1) this.strikeLeader(this.tower.cloneTower())
  }

  private layTraps(copy: VOTower): void {
    const skill = CSVSkillTableData.getData(this.row.p2)
    if (!skill) return
    for (const { trapPoint, distance } of PveTrapControl.getInstance().getTrapInfo(skill, copy, this.row.p3))
      PveBulletControl.getInstance().addBulletByAssginPoint(
        skill.id,
        copy,
        trapPoint.x,
        trapPoint.y,
        distance,
      )
  }

  private strikeLeader(copy: VOTower): void {
    const { camp, row } = this
    const leader = monsterFor(copy)
    if (!leader) return
    if (row.effectID) {
      const { campId: path, curMoveDistance: distance } = leader
      show.boneOnPath(path, distance, row.effectID)
      actions().effectSyncBoneType(path, row.effectID, EffectPlace.path, distance, 1, camp)
    }
    fire(row.p1, copy, leader, this.hurtTarget)
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectTowerReleaseSkillMix, [
    EffectType.throwsAtRelease,
    EffectType.shotAtMerge,
  ])
