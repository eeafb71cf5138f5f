import { PTCL_T_Notice_Other_Effect_Struct } from '@/modules/protocol/fight'
import { identityOf } from '../tower/building'
import type { VOTower } from '../vos/VOTower'

// How the other client is told of results that only this one knows. Records of one action go in one request.

export const EffectRecord = { buffs: 1, shieldUsed: 4 } as const

type Told = PTCL_T_Notice_Other_Effect_Struct

/** The giver is described, because it may have left the board over there. */
export function buffRecord(buffId: number, target: VOTower, source: VOTower): Told {
  return record({
    type: EffectRecord.buffs,
    buffVec: [buffId],
    paramIntVec: [target.m_voTowerPosition.index, target.homeaway],
    towerData: identityOf(source),
  })
}

/** The tower has lost its buffs of this effect type. */
export function shieldRecord(tower: VOTower, effectType: number): Told {
  return record({
    type: EffectRecord.shieldUsed,
    buffVec: [tower.m_voTowerPosition.index, effectType, tower.homeaway],
  })
}

const record = (fields: Partial<Told>): Told => Object.assign(new PTCL_T_Notice_Other_Effect_Struct(), fields)
