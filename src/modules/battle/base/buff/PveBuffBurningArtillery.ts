/*
 * Deals a monster periodic damage whose size is fixed when the buff is set up. `update` works out
 * amount and camp from the giver, and `executeWork` deals them unchanged, so later changes in
 * fight power don't count.
 */
import type { CSVPveBuffData } from '@/staticdata/skills'
import { Camp, NetMod, RoleType } from '../kinds'
import type { BOMonster } from '../monster/BOMonster'
import { extras } from '../seams/extras'
import { log10 } from '../utils/log10'
import { VOPveControl } from '../vos/VOPveControl'
import { AbsPveBuff } from './AbsPveBuff'
import { BuffType } from './buffTypes'
import { hurtOverTime } from './hurtOverTime'

/** The burn of a player's skill: `param1Int` a period, and more for each tenfold of the player's fight power. */
export class PveBuffBurningArtillery extends AbsPveBuff<BOMonster> {
  static readonly types = [BuffType.burningArtillery]
  static override readonly holder = RoleType.monster

  private dropBlood = 0
  private attackCamp = 0

  override update(monster: BOMonster, row: CSVPveBuffData): void {
    super.update(monster, row)
    // Buff objects are pooled: without this reset, a giver that is no player's skill would leave
    // an earlier use's damage in place.
    this.dropBlood = this.attackCamp = 0
    if (this.source?.roleType !== RoleType.playerSkill) return
    this.attackCamp = this.source.campId
    this.dropBlood = row.param1Int
    // With `paramInt` 1000, `paramFloat` 0.5 and power 100000, the factor is 1 + 2 * 0.5 = 2.
    // Power below `paramInt` counts as equal to it, so the factor stays 1.
    if (row.paramInt)
      this.dropBlood *=
        1 + log10(Math.max(fightPowerOf(this.attackCamp) / row.paramInt, 1)) * (row.paramFloat || 0)
  }

  protected override executeWork(): void {
    hurtOverTime(this.target, this.dropBlood, this.attackCamp)
  }
}

function fightPowerOf(camp: number): number {
  const battle = VOPveControl.getInstance()
  const isOffline = battle.netMod === NetMod.offline
  if (!isOffline && battle.isDuelMatchMod()) return extras.duelFightPower()
  return battle.getPlayerInfoByCamp(isOffline ? Camp.own : camp).roleInfo.fightPower ?? 0
}
