import { CSVSkillTableData } from '@/staticdata/skills'
import { EffectPlace } from '../actions/effectKinds'
import { PveBulletControl } from '../bullet/PveBulletControl'
import { PveTrapControl } from '../pathunit/controls'
import { show } from '../seams/show'
import { TowerAttribute } from '../tower/attributes'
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
    else if (p1) this.strikeLeader(asStrongAsNow(this.tower))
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

/** The piece may be gone before the shot hits, and its buffs with it. */
function asStrongAsNow(tower: VOTower): VOTower {
  const { attack } = TowerAttribute
  const copy = tower.cloneTower()
  const gain = tower.getCurrentAttributeByType(attack) - copy.getBaseAttributeByType(attack)
  copy.extStorngData.push({ arrtibuteStruct: { paramAttribute: attack, paramMult: 0, paramAbs: gain } })
  return copy
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectTowerReleaseSkillMix, [
    EffectType.throwsAtRelease,
    EffectType.shotAtMerge,
  ])
