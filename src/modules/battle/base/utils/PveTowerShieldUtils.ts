import { BuffType } from '../buff/buffTypes'
import { PveBuffControl } from '../buff/PveBuffControl'
import { NetMod } from '../kinds'
import { show } from '../seams/show'
import { transport } from '../seams/transport'
import { shieldRecord } from '../skilleffect/effectRecords'
import { EffectType } from '../skilleffect/effectTypes'
import { PveSkillEffectControl } from '../skilleffect/PveSkillEffectControl'
import { PveTowerControl } from '../tower/PveTowerControl'
import { VOPveControl } from '../vos/VOPveControl'
import type { VOTower } from '../vos/VOTower'

/** Whose effect meets a tower. Both clients know a monster's; only one knows the other player's. */
export const Hostile = { monster: 1, player: 2 } as const

/** A shield is a buff whose `paramVecInt` lists what it blocks. With a `paramInt` of 0 it does so once. */
export class PveTowerShieldUtils {
  /** True: the effect is blocked, and must leave this tower alone. */
  static checkShield(tower: VOTower | undefined, kind: number, forceSync = false): boolean {
    if (!tower) return false
    const shields = PveBuffControl.getInstance().getTypeBuffArray(objectOf(tower), BuffType.shield)
    const row = shields.find(shield => shield.csvPveBuffData.paramVecInt.includes(kind))?.csvPveBuffData
    if (!row) return false
    if (row.paramFloat > 0) show.boneEffect(tower, row.paramFloat)
    if (row.paramInt === 0) {
      if (VOPveControl.getInstance().netMod === NetMod.online && (kind === Hostile.player || forceSync))
        transport.requestBattle_NoticeOtherEffect(
          [row.effectType, ...row.param1VecInt].map(effectType => shieldRecord(tower, effectType)),
        )
      for (const effectType of [...row.param1VecInt, row.effectType])
        PveTowerShieldUtils.removeShieldSync(tower, effectType)
    }
    PveSkillEffectControl.getInstance().checkByVORole(tower, tower, EffectType.shieldResetsSkill, true)
    return true
  }

  /** Also what the other client does for each record. */
  static removeShieldSync(tower: VOTower | undefined, effectType: number): void {
    if (tower) PveBuffControl.getInstance().removeAllBuffFormEffectType(objectOf(tower), effectType)
  }
}

const objectOf = (tower: VOTower) => PveTowerControl.getInstance().getTowerByGid(tower.gid)
