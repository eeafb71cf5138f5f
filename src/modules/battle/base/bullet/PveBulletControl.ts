import type { StructInitBullet } from '@/staticdata/cells'
import { CSVSkillTableData } from '@/staticdata/skills'
import { LogUtils } from '@/utils/LogUtils'
import { single } from '@/utils/single'
import { PveBuffControl } from '../buff/PveBuffControl'
import type { ITick } from '../ITick'
import { BulletState, RoleType } from '../kinds'
import { PveHurtUtils } from '../PveHurtUtils'
import { PveIDUtils } from '../PveIDUtils'
import { HEIGHT } from '../rules'
import { renders } from '../seams/renders'
import type { VORole } from '../vos/VORole'
import { VORoleAssetPoint } from '../vos/VORoleAssetPoint'
import { VORoleBullet } from '../vos/VORoleBullet'
import { BOBullet } from './BOBullet'

/** Fires bullets, moves them, and takes them away. */
export class PveBulletControl implements ITick {
  static readonly getInstance = single(() => new PveBulletControl())

  /** In the order of firing. Hits fire and end bullets while it is walked, so only the tick's end takes any out. */
  private readonly m_bullets: BOBullet[] = []

  get bullets(): readonly BOBullet[] {
    return this.m_bullets
  }

  addBullet(skillId: number, attacker: VORole, target: VORole, extData?: unknown): void {
    this.fire(skillId, attacker, target, extData, -1)
  }

  /** `distance`: where along the path the point is, for what the bullet leaves there. */
  addBulletByAssginPoint(skillId: number, attacker: VORole, x: number, y: number, distance = -1): void {
    const point = new VORoleAssetPoint()
    point.campId = attacker.campId
    point.x = x
    point.y = y
    this.fire(skillId, attacker, point, undefined, distance)
  }

  /** The further bullets that a skill's row lists. */
  addBullets(entries: readonly Readonly<StructInitBullet>[], attacker: VORole, target: VORole): void {
    for (let i = 0; i < entries.length; i++) this.addBullet(entries[i].id, attacker, target)
  }

  /** One hit of a bullet, where it is now. */
  hurtRange(bullet: BOBullet): void {
    PveHurtUtils.hurtByBullet(bullet.voRole, bullet)
  }

  removeBulletByAttack(attacker: VORole): void {
    for (const bullet of this.m_bullets) if (bullet.voRole.attackTarget === attacker) bullet.isRemove = true
  }

  /** Bullets that are fired meanwhile move from the next tick on. */
  refresh(elapsedMs: number): void {
    const bullets = this.m_bullets
    const count = bullets.length
    for (let i = 0; i < count && i < bullets.length; i++) {
      const bullet = bullets[i]
      if (bullet.voRole.attackTarget.gid !== bullet.voRole.attackerGid) bullet.isRemove = true
      if (!bullet.isRemove) bullet.refresh(elapsedMs)
    }
    let kept = 0
    for (let i = 0; i < bullets.length; i++) {
      if (bullets[i].isRemove) release(bullets[i])
      else bullets[kept++] = bullets[i]
    }
    bullets.length = kept
  }

  destroy(): void {
    for (const bullet of this.m_bullets.splice(0)) release(bullet)
  }

  private fire(skillId: number, attacker: VORole, target: VORole, extData: unknown, distance: number): void {
    const skill = CSVSkillTableData.getData(skillId)
    if (!skill) return void LogUtils.error(`skillId:${skillId}  CSVSkillTableData is not found!!`)
    const record = VORoleBullet.pool.getObj()
    record.gid = PveIDUtils.getIDRole()
    record.roleType = RoleType.bullet
    record.campId = attacker.campId
    record.homeaway = attacker.homeaway
    record.csvSkillData = skill
    record.attackTarget = attacker
    record.attackerGid = attacker.gid
    record.hurtTarget = target
    record.extData = extData
    record.distance = distance
    record.x = record.bornX = attacker.x
    record.y = record.bornY = attacker.y - HEIGHT.shot

    const bullet = BOBullet.pool.getObj()
    bullet.voRole = record
    this.m_bullets.push(bullet)
    bullet.render = renders.bullet(bullet)
    // A skill that counts its hits has no flight.
    bullet.switchState(skill.hitCount > 0 ? BulletState.boom : BulletState.fly)
  }
}

function release(bullet: BOBullet): void {
  const record = bullet.voRole
  PveBuffControl.getInstance().removeAllBuff(bullet)
  BOBullet.pool.putObj(bullet)
  VORoleBullet.pool.putObj(record)
}
