import { AuraType } from '../tower/grid'
import { AbsTowerEffect } from './AbsTowerEffect'
import { entryUpTo } from './amounts'
import { dropFromSky, monsterFor } from './deeds'
import { EffectType } from './effectTypes'
import { neighboursOf } from './families'
import { PveSkillEffectControl } from './PveSkillEffectControl'
import { playerOfCamp } from './pieces'

/** From p3 love on, the listed bullet for the number of its neighbours falls on the leading monster. */
export class PveSkillEffectCupidAddBullet extends AbsTowerEffect {
  check(): void {
    const { tower, row } = this
    if (playerOfCamp(this.camp).loveNum < row.p3) return
    const skillId = entryUpTo(row.structIntVec, neighboursOf(tower, AuraType.ring).length)
    const leader = monsterFor(tower)
    if (skillId && leader) dropFromSky(skillId, tower, leader)
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectCupidAddBullet, [EffectType.loveArrows])
