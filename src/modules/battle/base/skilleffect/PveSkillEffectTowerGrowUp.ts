import { PTCL_T_Reconnect_Buff_Struct } from '@/modules/protocol/fight'
import { LogUtils } from '@/utils/LogUtils'
import { actsFor } from '../actions/acting'
import { BuildAction, type BuildExtra } from '../actions/buildExtra'
import { has } from '../tower/asking'
import { identityOf } from '../tower/building'
import type { VOTower } from '../vos/VOTower'
import { AbsTowerEffect } from './AbsTowerEffect'
import { drawOne, drawWeighted } from './amounts'
import { buildExtra, showAndTell } from './deeds'
import { EffectType } from './effectTypes'
import { PveSkillEffectControl } from './PveSkillEffectControl'
import { playerOfCamp, rebuildPiece } from './pieces'

/**
 * The piece rises a level, or takes one from p1 to p2 by the listed weights. It becomes any hero of the deck
 * unless p4 is 1, and gets the buff p3.
 */
export class PveSkillEffectTowerGrowUp extends AbsTowerEffect {
  check(): void {
    const { tower, row, camp } = this
    if (has(tower, EffectType.growsHigher) || !actsFor(camp)) return
    const mixLevel = row.p1 && row.p2 && row.structIntVec.length ? this.drawLevel() : tower.mixData.level + 1
    showAndTell(tower, row.effectID)
    const hero = row.p4 === 1 ? undefined : drawOne(playerOfCamp(camp).m_heroList)
    rebuildPiece(tower, {
      heroId: hero?.heroID,
      mixLevel,
      extra: row.p3 > 0 ? withBuff(row.p3, tower) : undefined,
    })
  }

  private drawLevel(): number {
    const { id, p1, p2, structIntVec: weights } = this.row
    if (p1 > p2) LogUtils.error(`谜语人 结束等级大于初始等级：${id}`)
    if (p2 - p1 !== weights.length - 1) LogUtils.error(`谜语人 权重数组个数不等于p1-p2等级差：${id}`)
    return p1 + drawWeighted(weights)
  }
}

function withBuff(buffID: number, giver: VOTower): BuildExtra {
  const buffInfo = Object.assign(new PTCL_T_Reconnect_Buff_Struct(), { buffID })
  Object.assign(buffInfo.towerData, identityOf(giver))
  return Object.assign(buildExtra(BuildAction.addBuff), { buffInfo })
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectTowerGrowUp, [EffectType.growsUp, EffectType.growsUpWithOdds])
