import { actsFor } from '../../actions/acting'
import { chance } from '../../chance'
import { PvePlayerSkillControl } from '../../playerskill/PvePlayerSkillControl'
import { isMonster } from '../../vos/roleKinds'
import { AbsRowEffect } from '../AbsRowEffect'
import { effectRecord, sendEffects } from '../effectRecords'
import { EffectType } from '../effectTypes'
import { PveSkillEffectControl } from '../PveSkillEffectControl'

/** A hit on a monster of a listed type gives the player skill p2 more uses, by the chance p1. */
export class PveSkillEffectTrainerProbabilityAddUseNum extends AbsRowEffect {
  check(): boolean {
    const { camp, row, hurtTarget: monster } = this
    if (!actsFor(camp) || !isMonster(monster) || !row.structIntVec.includes(monster.csvMonsterData.type))
      return false
    if (!chance.getRandomResultHundred(row.p1) || !PvePlayerSkillControl.getInstance().addUses(camp, row.p2))
      return false
    sendEffects(camp, effectRecord('playerSkillUses', this.source.homeaway, row.p2))
    return true
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectTrainerProbabilityAddUseNum, [
    EffectType.trainerMoreUsesByHits,
  ])
