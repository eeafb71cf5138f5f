import { setting } from '@/modules/utils/setting'
import { AbsTowerEffect } from './AbsTowerEffect'
import { raised } from './amounts'
import { EffectType } from './effectTypes'
import { battle } from './families'
import { PveSkillEffectControl } from './PveSkillEffectControl'
import { playerOfCamp } from './pieces'

/**
 * Its strength in percent more for every p1 kills, up to a setting. In co-op battles it comes ever closer to p1 times its
 * strength, and half of that is reached at p2 kills.
 */
export class PveSkillEffectTowerAddCirt extends AbsTowerEffect<number> {
  check(): number {
    const { p1, p2 } = this.row
    const kills = playerOfCamp(this.camp).killValue
    if (battle().isCooperationMod()) return raised(this.data, (this.strength * p1 * kills) / (p2 + kills))
    const limit = setting('tower_monkey_kill_limit')
    return raised(this.data, this.strength * Math.trunc(Math.min(kills, limit) / p1))
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectTowerAddCirt, [EffectType.critByKills])
