import { TowerState } from '../kinds'
import { PveMonsterControl } from '../monster/PveMonsterControl'
import { show } from '../seams/show'
import { effects, has } from '../tower/asking'
import type { BOTower } from '../tower/BOTower'
import { AbsTowerEffect } from './AbsTowerEffect'
import { fire } from './deeds'
import { EffectType } from './effectTypes'
import { unitOf } from './families'
import { PveSkillEffectControl } from './PveSkillEffectControl'

/**
 * Takes aim at the skill's target for p2 ms, in which the skill rests. Then the bullet p1 flies, or p3 as every
 * p4-th.
 */
export class PveSkillEffectSnipeGun extends AbsTowerEffect {
  private changeInterval = 0
  private targetGid = 0
  private skillId = 0
  private attackBOTower: BOTower | undefined

  check(): void {
    const { tower, row } = this
    const piece = unitOf(tower)
    const target = tower.hurtTarget
    if (!piece || !target) return
    this.attackBOTower = piece
    this.targetGid = target.gid
    this.skillId = tower.skillRows().find(skill => skill.skillEffectVec.includes(row.id))?.id ?? 0
    this.changeInterval = row.p2 * piece.getSkillCdRateForSkillEffectId(row.id)
    piece.setSkillEnable(this.skillId, false)
    if (row.effectID) show.boneEffect(target, row.effectID, tower)
  }

  override isAutoPool(): boolean {
    return !this.attackBOTower
  }

  /** A restored sniper takes aim anew. */
  override isPending(): boolean {
    return false
  }

  override refresh(elapsedMs: number): void {
    const { tower, row, attackBOTower: piece } = this
    const target = PveMonsterControl.getInstance().getMonsterByGid(this.targetGid)?.voRole
    this.changeInterval -= elapsedMs
    if (!target || target.hp <= 0) {
      if (piece?.isCanOperate()) piece.switchState(TowerState.afterAttack)
      piece?.setSkillActive(this.skillId)
    } else if (this.changeInterval > 0) return
    else if (has(tower, this.type))
      fire(row.p4 > 0 && (tower.m_energy_num + 1) % row.p4 === 0 ? row.p3 : row.p1, tower, target)
    effects().poolSkillEffectByType(this.type, this)
  }

  override resetToPool(): void {
    this.attackBOTower?.setSkillEnable(this.skillId, true)
    this.attackBOTower = undefined
    super.resetToPool()
  }
}

export const plugIn = () => PveSkillEffectControl.register(PveSkillEffectSnipeGun, [EffectType.snipe])
