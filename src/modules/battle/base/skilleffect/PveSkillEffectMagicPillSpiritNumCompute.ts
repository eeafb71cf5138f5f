import { Camp, NetMod } from '../kinds'
import { showOnBadge } from '../showOnBadge'
import { VOPveReportControl } from '../vos/VOPveReportControl'
import { AbsTowerEffect } from './AbsTowerEffect'
import { EffectType } from './effectTypes'
import { battle } from './families'
import { PveSkillEffectControl } from './PveSkillEffectControl'
import { playerOfCamp } from './pieces'

/** A camp's spirits are the deaths of the listed monster types, up to p1. Offline every death counts. */
export class PveSkillEffectMagicPillSpiritNumCompute extends AbsTowerEffect {
  check(): void {
    const isOffline = battle().netMod === NetMod.offline
    const player = playerOfCamp(isOffline ? Camp.own : (this.data as number))
    const deathsOf = (type: number) =>
      VOPveReportControl.getInstance().getMonsterDeathNumByType(type, player.camp)
    const deaths = this.row.structIntVec.reduce((sum, type) => sum + deathsOf(type), 0)
    player.spiritNum = Math.min(isOffline ? player.spiritNum + 1 : deaths, this.row.p1)
    const hero = player.getBattleHeroBySkillEffect(this.type)
    if (hero) showOnBadge(player.camp, hero.heroID, player.spiritNum)
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectMagicPillSpiritNumCompute, [EffectType.magicPillKills])
