import { TowerState } from '../kinds'
import { PveTowerControl } from '../tower/PveTowerControl'
import { AbsSkillEffect } from './AbsSkillEffect'
import { beforeStrike, isSpared } from './boss/protection'
import { showOn } from './deeds'
import { EffectType } from './effectTypes'
import { give } from './families'
import { PveSkillEffectControl } from './PveSkillEffectControl'

/** A boss draws p1 to p2 times among a camp's free pieces. Each is locked, with the buff p3. */
export class PveSkillEffectTowerLock extends AbsSkillEffect {
  check(): void {
    const boss = this.attackTarget!
    const seed = boss.randomSeed!
    const { p1, p2, p3, type, effectID } = this.skillData!
    const count = seed.randomMinMaxInt(p1, p2)
    for (const camp of [...this.getBossSkillCampVec(boss.campId)])
      for (let i = 0; i < count; i++) {
        const free = PveTowerControl.getInstance().getTowerArrayByCampNoLock(camp)
        if (!free.length) break
        const piece = free[seed.randomMinMaxInt(0, free.length - 1)]
        showOn(piece.voRole, effectID)
        if (isSpared(piece.voRole, type)) continue
        beforeStrike(piece.voRole)
        piece.switchState(TowerState.locked)
        give(piece, [p3])
      }
  }
}

export const plugIn = () => PveSkillEffectControl.register(PveSkillEffectTowerLock, [EffectType.bossLocks])
