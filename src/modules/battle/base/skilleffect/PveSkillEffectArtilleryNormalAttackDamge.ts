/*
 * Multiplies the value passing through by a factor of rank, strength and fight power, and may drop
 * a shell on the way. The shell doesn't change the returned value. A row without p2 skips both.
 */
import { extras } from '../seams/extras'
import { log10 } from '../utils/log10'
import { AbsTowerEffect } from './AbsTowerEffect'
import { powerAbove } from './amounts'
import { dropFromSky, Find, monsterFor } from './deeds'
import { EffectType } from './effectTypes'
import { battle } from './families'
import { PveSkillEffectControl } from './PveSkillEffectControl'
import { playerOfCamp } from './pieces'

/**
 * Grows with the artillery's rank and the fight power above p2, times p1. With a chance of p3 percent the listed
 * shell falls from the sky.
 */
export class PveSkillEffectArtilleryNormalAttackDamge extends AbsTowerEffect<number> {
  check(): number {
    const { p1, p2, p4 } = this.row
    if (!p2) return this.data
    const player = playerOfCamp(this.camp)
    const above = battle().isDuelMatchMod()
      ? log10(Math.max(1, extras.duelFightPower() / p2))
      : powerAbove(this.camp, p2)
    const perRank = this.strength / 100 + above * (p4 || 0)
    this.callShell()
    // The rank counts from 0, hence the + 1. With rank 2, perRank 0.2 and p1 0, 100 becomes 100 *
    // (1 + 3 * 0.2) = 160.
    return this.data * (1 + (player.artilleryExp.getCueLevel() + 1) * perRank) * (p1 > 0 ? p1 : 1)
  }

  private callShell(): void {
    const { tower, row } = this
    // An empty list returns before the draw, so it uses up no number of the tower's seed.
    if (!row.structIntVec.length || tower.randomSeed!.randomMinMaxInt(1, 100) > row.p3) return
    const target = monsterFor(tower, Find.threat)
    if (target) dropFromSky(row.structIntVec[0], tower, target)
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectArtilleryNormalAttackDamge, [EffectType.artillery])
