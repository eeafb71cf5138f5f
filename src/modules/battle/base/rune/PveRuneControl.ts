import { BattleRuneUnionSkillTableDataUtils } from '@/modules/utils/towers'
import { BattleRuneTableData } from '@/staticdata/towers'
import { LogUtils } from '@/utils/LogUtils'
import { single } from '@/utils/single'
import { ExtSource, VOPveExtAttributeControl } from '../ext_attribute/VOPveExtAttributeControl'
import { CAMPS, RoleType } from '../kinds'
import { EffectType } from '../skilleffect/effectTypes'
import { PveSkillEffectControl } from '../skilleffect/PveSkillEffectControl'
import { ANY } from '../utils/fits'
import type { VOBattlePlayer } from '../vos/VOBattlePlayer'
import { VOPveControl } from '../vos/VOPveControl'
import { VORandomSeedControl } from '../vos/VORandomSeedControl'
import { VORune } from '../vos/VORune'

/** The effects of runes that act as a round opens. */
const AT_START = [EffectType.runeEnergyAtStart, EffectType.runeAtStart] as const

/** When a rune can act: as a round opens, at a critical hit, and when a tower is built. */
type RuneMoment =
  (typeof AT_START)[number] | typeof EffectType.runeAtCritical | typeof EffectType.runeBuffWhenBuilt

/** What the players' runes do in a battle: attributes for all their heroes, and skills of their own. */
export class PveRuneControl {
  static readonly getInstance = single(() => new PveRuneControl())

  readonly voRuneVec: VORune[] = []

  /** What trainers do as a round opens. */
  resetData(): void {
    const effects = PveSkillEffectControl.getInstance()
    for (const camp of CAMPS) effects.checkByVOTrainerAndCamp(camp, EffectType.spareTrainerStart, false)
    for (const camp of CAMPS) effects.checkByVOTrainerAndCamp(camp, EffectType.trainerMoreUses, false)
    for (const camp of CAMPS)
      effects.checkByVOTrainerAndCamp(camp, EffectType.trainerSquares, undefined, true)
  }

  addRuneAttribute(camp: number): void {
    const player = VOPveControl.getInstance().getPlayerInfoByCamp(camp)
    const runes = [
      ...player.m_runeList.map(id => [id, BattleRuneTableData.getData(id)] as const),
      ...player.m_runeFinalList.map((row, i) => [player.roleInfo.finalRunes?.[i].runeId, row] as const),
    ]
    for (const [id, row] of runes) {
      if (!row) LogUtils.error(`没找到符文数据： runeID：${id}`)
      for (const attribute of row?.attributeVec ?? [])
        VOPveExtAttributeControl.getInstance().addExtAttribute(
          ExtSource.rune,
          attribute,
          ANY,
          player.homeaway,
        )
    }
  }

  addRuneSkill(camp: number): void {
    const player = VOPveControl.getInstance().getPlayerInfoByCamp(camp)
    for (const id of player.m_runeList) {
      const group = BattleRuneTableData.getData(id)?.groupID
      const union =
        group && BattleRuneUnionSkillTableDataUtils.getDataByIDAndLevel(group, player.m_runeUnionLevel)
      if (union) this.addRune(player, union.skillVec)
    }
    for (const row of player.m_runeFinalList) if (row?.skillVec.length) this.addRune(player, row.skillVec)
  }

  checkGameStartRuneSkill(camp: number): void {
    for (const type of AT_START) this.checkRuneSkill(type, camp, undefined)
  }

  /** The camp's first rune that gives an answer decides. */
  checkRuneSkill(type: RuneMoment, camp: number, value: unknown, extra?: unknown): unknown {
    for (let i = 0; i < this.voRuneVec.length; i++) {
      const rune = this.voRuneVec[i]
      if (rune.campId !== camp) continue
      const answer = PveSkillEffectControl.getInstance().checkByVORole(rune, rune, type, value, extra)
      if (answer) return answer
    }
    return value
  }

  destroy(): void {
    for (const rune of this.voRuneVec.splice(0)) VORune.pool.putObj(rune)
  }

  private addRune(player: VOBattlePlayer, skillIds: readonly number[]): void {
    const rune = VORune.pool.getObj()
    rune.runeSkillVec = skillIds
    rune.campId = player.camp
    rune.homeaway = player.homeaway
    rune.roleType = RoleType.rune
    rune.setSkillEffectMap()
    rune.randomSeed = VORandomSeedControl.getInstance().getSeedObjectByIndex(0)
    this.voRuneVec.push(rune)
  }
}
