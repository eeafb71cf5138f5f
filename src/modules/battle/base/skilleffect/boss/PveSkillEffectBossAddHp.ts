import { hud } from '../../seams/hud'
import { show } from '../../seams/show'
import type { VOMonster } from '../../vos/VOMonster'
import { AbsRowEffect } from '../AbsRowEffect'
import { EffectType } from '../effectTypes'
import { PveSkillEffectControl } from '../PveSkillEffectControl'
import { changeLook } from './protection'

/** The boss heals the share p4 of its hit points, and takes the look p3. */
export class PveSkillEffectBossAddHp extends AbsRowEffect<unknown, VOMonster> {
  check(): void {
    const { row, source: boss } = this
    const heal = Math.floor(boss.hp_max * (row.p4 || 0))
    boss.reduceHp(-heal, boss.campId)
    show.addHpAddBoss(boss, heal)
    // The boss's bar only follows when it falls, so it has to be told of a gain.
    if (boss.csvMonsterData.battleMainBoss) hud.setBossHp(boss, true)
    changeLook(boss, row.p3)
  }
}

export const plugIn = () => PveSkillEffectControl.register(PveSkillEffectBossAddHp, [EffectType.bossHeals])
