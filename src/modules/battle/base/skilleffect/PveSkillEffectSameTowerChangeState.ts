import { CSVPveBuffData } from '@/staticdata/skills'
import { LogUtils } from '@/utils/LogUtils'
import { chance } from '../chance'
import type { BOTower } from '../tower/BOTower'
import { BUILT_TRANSFORMED } from '../tower/hooks'
import type { VOTower } from '../vos/VOTower'
import { AbsTowerEffect } from './AbsTowerEffect'
import { showAndTell } from './deeds'
import { buffRecord, sendEffects } from './effectRecords'
import { EffectType } from './effectTypes'
import { buffs, give, unitOf, unitsOf } from './families'
import { PveSkillEffectControl } from './PveSkillEffectControl'
import { playerOfCamp } from './pieces'

/**
 * At a merge the other pieces of the hero p1 get the listed buffs, by a trained attribute as their chance. With p4
 * the first does for certain, unless one has them already.
 */
export class PveSkillEffectSameTowerChangeState extends AbsTowerEffect {
  check(): void {
    const { tower, partner, row, camp } = this
    const form = CSVPveBuffData.getData(row.structIntVec[0])
    if (!form) return void LogUtils.error('没有找到唐僧变身buff表！！！')
    if (this.data === BUILT_TRANSFORMED) return void give(unitOf(tower), row.structIntVec)
    const hasForm = (piece: BOTower) => !!buffs().checkRoleBuff(form.type, piece, 0, form.effectType)
    const merges = (piece: BOTower) => piece.voRole === tower || piece.voRole === partner
    const kin = unitsOf(camp).filter(piece => piece.voRole.heroID === row.p1)
    const percent =
      playerOfCamp(camp)
        .getBattleHeroByID(row.p1)
        ?.getTrainDataAttributeByType(row.structTower.paramAttribute) ?? 0
    let isCertain = !!row.p4 && !kin.some(piece => !merges(piece) && hasForm(piece))
    const changed: VOTower[] = []
    for (const piece of kin) {
      const isLucky = chance.getRandomResultHundred(percent)
      if (merges(piece) || !(isCertain || (isLucky && !hasForm(piece)))) continue
      isCertain = false
      give(piece, row.structIntVec)
      showAndTell(piece.voRole, row.effectID)
      changed.push(piece.voRole)
    }
    sendEffects(camp, ...changed.map(one => buffRecord(row.structIntVec, one)))
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectSameTowerChangeState, [EffectType.tangMonk])
