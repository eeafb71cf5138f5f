import { actsFor } from '../actions/acting'
import { chance } from '../chance'
import { isAtHighestLevel } from '../tower/Board'
import { AbsTowerEffect } from './AbsTowerEffect'
import { showAndTell } from './deeds'
import { EffectType } from './effectTypes'
import { unitsOf } from './families'
import { PveSkillEffectControl } from './PveSkillEffectControl'
import { rebuildPiece } from './pieces'

/**
 * With a chance of p4 percent all pieces of the hero p1 gain p2 merge levels; else they show the bone p3. The camp
 * passes through.
 */
export class PveSkillEffecAppointTowerAddMixLv extends AbsTowerEffect {
  check(): unknown {
    const { p1, p2, p3, p4, effectID } = this.row
    const camp = this.data as number
    if (!actsFor(camp)) return camp
    const isLucky = chance.getRandomResultHundred(p4)
    for (const { voRole: tower } of unitsOf(camp)) {
      if (tower.heroID !== p1 || isAtHighestLevel(tower)) continue
      showAndTell(tower, isLucky ? effectID : p3)
      if (isLucky) rebuildPiece(tower, { mixLevel: tower.mixData.level + p2 })
    }
    return camp
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffecAppointTowerAddMixLv, [EffectType.levelUpHero])
