import { setting } from '@/modules/utils/setting'
import { AbsTowerEffect } from './AbsTowerEffect'
import { EffectType } from './effectTypes'
import { PveSkillEffectControl } from './PveSkillEffectControl'
import { playerOfCamp } from './pieces'

/**
 * Adds p2 for every p1 kills. The sum grows by p4 times the square of the steps of p3 kills, as far as a setting
 * lets them count.
 */
export class PveSkillEffectTowerAnubisAddCirt extends AbsTowerEffect<number> {
  check(): number {
    const { p1, p2, p3, p4 } = this.row
    const kills = playerOfCamp(this.camp).killValue
    const limit = setting('tower_anubis_kill_limit')
    const steps = Math.trunc(Math.min(kills, limit) / p3)
    return (this.data + p2 * Math.trunc(kills / p1)) * (1 + steps * steps * (p4 || 0))
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectTowerAnubisAddCirt, [EffectType.anubisCrit])
