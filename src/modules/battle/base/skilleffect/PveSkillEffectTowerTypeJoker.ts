import { BuildAction } from '../actions/buildExtra'
import { PveBuffUtils } from '../buff/PveBuffUtils'
import { SpReason } from '../kinds'
import { showOnBadge } from '../showOnBadge'
import { AbsTowerEffect } from './AbsTowerEffect'
import { buildExtra, gainEnergy, showAndTell } from './deeds'
import { effectRecord, sendEffects } from './effectRecords'
import { EffectType } from './effectTypes'
import { PveSkillEffectControl } from './PveSkillEffectControl'
import { playerOfCamp, rebuildPiece } from './pieces'

const LevelRule = { meanDown: 1, meanUp: 2, lower: 3 } as const

/**
 * Dropped on a piece, it becomes that hero, at a level by the rule p3, with the first list's buffs and the
 * second's skill. Each of its levels pays p1 energy. Copies by the hero p4 are counted.
 */
export class PveSkillEffectTowerTypeJoker extends AbsTowerEffect<boolean> {
  static override readonly givesEnergy = true

  check(): boolean {
    const { tower, partner, row } = this
    if (row.p4 === tower.heroID) this.count()
    if (!((partner.getSkillEffectDataByType(this.type)?.p4 ?? 0) > 0))
      gainEnergy(tower, row.p1 * tower.mixData.level, SpReason.joker)
    const [skillId] = row.structIntVec_ext
    showAndTell(tower, row.effectID)
    const copy = rebuildPiece(tower, {
      heroId: partner.heroID,
      mixLevel: levelBy(row.p3, tower.mixData.level, partner.mixData.level),
      extra: skillId ? buildExtra(BuildAction.extraSkills, skillId) : undefined,
    })
    PveBuffUtils.addBuffsAndSync(row.structIntVec, copy?.voRole, tower.cloneTower())
    return true
  }

  private count(): void {
    const player = playerOfCamp(this.camp)
    showOnBadge(this.camp, this.tower.heroID, ++player.releaseNum)
    sendEffects(this.camp, effectRecord('jokerCount', player.homeaway, player.releaseNum))
  }
}

function levelBy(rule: number, own: number, other: number): number {
  if (rule === LevelRule.meanDown) return Math.floor((own + other) / 2)
  if (rule === LevelRule.meanUp) return Math.ceil((own + other) / 2)
  return rule === LevelRule.lower ? Math.min(own, other) : own
}

export const plugIn = () => PveSkillEffectControl.register(PveSkillEffectTowerTypeJoker, [EffectType.joker])
