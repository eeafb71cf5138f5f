import { PveBuffControl } from '../../buff/PveBuffControl'
import { showOnBadge } from '../../showOnBadge'
import { SkillParamStructUtils } from '../../utils/SkillParamStructUtils'
import { AbsRowEffect } from '../AbsRowEffect'
import { EffectType } from '../effectTypes'
import { PveSkillEffectControl } from '../PveSkillEffectControl'
import { giveBuffs, holderOf, playerOfCamp } from '../pieces'

/** A monster with a buff of type p1 from a listed group may get p2 and p3. Up to p4 such monsters count as frozen. */
export class PveSkillEffectBuffMonsterAddBuff extends AbsRowEffect {
  check(): void {
    const { row, source, hurtTarget: monster } = this
    const held = PveBuffControl.getInstance().getTypeBuffArray(holderOf(monster), row.p1)
    if (!monster || !held.some(buff => row.structIntVec.includes(buff.csvPveBuffData.groupID))) return
    const draw = source.randomSeed?.randomMinMaxInt(1, 100) ?? 0
    if (draw > SkillParamStructUtils.getCurrentAttributeByType(row.structTower, source)) return
    giveBuffs(monster, [row.p2, row.p3], source)
    // Partners strike each other's monsters too: what counts is who has frozen it.
    const player = playerOfCamp(source.campId)
    const { frozenNum, lichKingBuffVector: frozen } = player
    if (!row.p2 || frozenNum >= (row.p4 || 0) || frozen.includes(monster.gid)) return
    frozen.push(monster.gid)
    player.frozenNum++
    showOnBadge(source.campId, row.structIntVec_ext[0], player.frozenNum)
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectBuffMonsterAddBuff, [EffectType.buffOnBuffedMonster])
