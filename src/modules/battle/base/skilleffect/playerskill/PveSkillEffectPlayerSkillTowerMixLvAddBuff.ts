import { CSVPveBuffData } from '@/staticdata/skills'
import { BuffType } from '../../buff/buffTypes'
import { show } from '../../seams/show'
import { drawSome } from '../../utils/drawSome'
import type { VOTower } from '../../vos/VOTower'
import { AbsRowEffect } from '../AbsRowEffect'
import { EffectType } from '../effectTypes'
import { PveSkillEffectControl } from '../PveSkillEffectControl'
import { buffsOn, giveToldBuffs, highestFirst, piecesOf } from '../pieces'

const HIGHEST = 1
/** The `effectType` of the shields that this gives. */
const SKILL_SHIELD = 44

/** p1 pieces get the listed buffs: with a p2 of 1 the highest, else any. A shield passes over those that have one. */
export class PveSkillEffectPlayerSkillTowerMixLvAddBuff extends AbsRowEffect {
  check(): void {
    const { p1, p2, structIntVec } = this.row
    const isShield = structIntVec.some(id => CSVPveBuffData.getData(id)?.effectType === SKILL_SHIELD)
    const isOpen = (piece: VOTower) => !isShield || !buffsOn(piece, BuffType.shield, 0, SKILL_SHIELD)
    const open = piecesOf(this.camp).filter(isOpen)
    const chosen = p2 === HIGHEST ? open.sort(highestFirst).slice(0, p1) : drawSome(open, p1)
    for (const piece of chosen) show.skillReaches(this.camp, piece)
    giveToldBuffs(this.camp, chosen, structIntVec)
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectPlayerSkillTowerMixLvAddBuff, [EffectType.skillBuffsByLevel])
