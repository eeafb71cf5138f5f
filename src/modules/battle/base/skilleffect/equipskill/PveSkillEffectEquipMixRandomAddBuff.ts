import type { CSVSkillEffectTableData } from '@/staticdata/skills'
import { actsFor } from '../../actions/acting'
import { chance } from '../../chance'
import { drawSome } from '../../utils/drawSome'
import { EffectType } from '../effectTypes'
import { PveSkillEffectControl } from '../PveSkillEffectControl'
import { giveToldBuffs, piecesOf } from '../pieces'
import { AbsAfterMerge } from './AbsAfterMerge'

/** By the chance p1, p2 pieces (0: all) get the listed buffs. One client draws, and tells the other. */
export class PveSkillEffectEquipMixRandomAddBuff extends AbsAfterMerge {
  protected act(camp: number, { p1, p2, structIntVec }: CSVSkillEffectTableData): void {
    if (!actsFor(camp) || !chance.getRandomResultHundred(p1)) return
    const pieces = piecesOf(camp)
    giveToldBuffs(camp, drawSome(pieces, p2 || pieces.length), structIntVec)
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectEquipMixRandomAddBuff, [EffectType.equipBuffAtMerge])
