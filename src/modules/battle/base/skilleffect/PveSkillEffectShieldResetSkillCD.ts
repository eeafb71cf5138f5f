import { Camp } from '../kinds'
import { AbsTowerEffect } from './AbsTowerEffect'
import { effectRecord, sendEffects } from './effectRecords'
import { EffectType } from './effectTypes'
import { unitOf } from './families'
import { PveSkillEffectControl } from './PveSkillEffectControl'
import { squareOfPiece } from './pieces'

/** When its shield has blocked, the time of the piece's skill p1 begins anew. */
export class PveSkillEffectShieldResetSkillCD extends AbsTowerEffect {
  check(): void {
    const { partner: shielded, row } = this
    unitOf(shielded)?.clearCDTime(row.p1)
    // Of the other player's effects only that player's client knows, so it tells for either camp.
    sendEffects(Camp.own, effectRecord('cooldownCleared', squareOfPiece(shielded), shielded.homeaway, row.p1))
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectShieldResetSkillCD, [EffectType.shieldResetsSkill])
