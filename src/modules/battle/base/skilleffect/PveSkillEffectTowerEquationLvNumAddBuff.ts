import { GivenBy } from '../buff/buffTypes'
import { showOnBadge } from '../showOnBadge'
import { has } from '../tower/asking'
import { AbsSkillEffect } from './AbsSkillEffect'
import { EffectType } from './effectTypes'
import { carriersOf, give, kinOf, levelOf, meanLevel, strip, unitsOf } from './families'
import { PveSkillEffectControl } from './PveSkillEffectControl'
import { playerOfCamp } from './pieces'

/** The hero whose badge shows the mean level, and those that don't count for it. */
const PHARAOH = 140007
const UNCOUNTED = [1500041, 1500042, 1500043]

/**
 * Other heroes at a pharaoh's merge level get a buff for the number of pharaohs, up to p2; with p1 another for
 * that times their own number.
 */
export class PveSkillEffectTowerEquationLvNumAddBuff extends AbsSkillEffect {
  check(): void {
    const camp = this.extData as number
    if (!playerOfCamp(camp).getBattleHeroBySkillEffect(this.type)) return
    const pieces = unitsOf(camp)
    for (const piece of pieces) strip(piece, GivenBy.buffAtSameLevel)
    const counted = pieces.filter(
      ({ voRole }) => !has(voRole, this.type) && !UNCOUNTED.includes(voRole.heroID),
    )
    showOnBadge(camp, PHARAOH, meanLevel(counted))
    const pharaoh = carriersOf(this.type, pieces).at(-1)?.voRole
    if (!pharaoh) return
    const { p1, p2, structIntVec, structIntVec_ext } = pharaoh.getSkillEffectDataByType(this.type)!
    const count = Math.min(kinOf(pharaoh).length, p2)
    const mates = pieces.filter(
      piece => piece.voRole.heroID !== pharaoh.heroID && levelOf(piece) === pharaoh.mixData.level,
    )
    for (const mate of mates)
      give(mate, [structIntVec[count - 1], p1 > 0 ? structIntVec_ext[count * mates.length - 1] : 0], pharaoh)
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectTowerEquationLvNumAddBuff, [EffectType.buffAtSameLevel])
