import { CSVDuelMatchFigthPlayerUtils } from '@/modules/utils/matches'
import type { CSVDuelMatchFigthPlayer } from '@/staticdata/matches'
import { CSVSkillTableData } from '@/staticdata/skills'
import { single } from '@/utils/single'
import { actsFor } from '../base/actions/acting'
import { Side } from '../base/kinds'
import { PvePlayerSkillDuelControl } from '../base/playerSkillDuel/PvePlayerSkillDuelControl'
import { EffectType } from '../base/skilleffect/effectTypes'
import { effects } from '../base/tower/asking'
import { VOPveControl } from '../base/vos/VOPveControl'
import { PveDuelMatchControl } from './PveDuelMatchControl'
import { PveDuelMatchLevelControl } from './PveDuelMatchLevelControl'

/** Effects whose results travel to the other client, so that only one runs them. */
const WHERE_PLAYED = [EffectType.spareDuel] as const
const ON_BOTH_CLIENTS = [
  EffectType.duelBuffsSquares,
  EffectType.duelChangesLevels,
  EffectType.duelBuffsPieces,
  EffectType.duelBuffsMonsters,
] as const

/** The client that acts for the home side also acts for the spirit. */
export const actsForSpirit = (): boolean => actsFor(VOPveControl.getInstance().getCampByHomeAway(Side.home))

export class PveDuelMatchSkillControl {
  static readonly getInstance = single(() => new PveDuelMatchSkillControl())

  releaseSkill(skillId: number): void {
    const spirit = PvePlayerSkillDuelControl.getInstance().boPlayerSkillDuel?.voRole
    const skill = CSVSkillTableData.getData(skillId)
    if (!spirit || !skill) return
    if (actsForSpirit()) for (const type of WHERE_PLAYED) effects().check(spirit, spirit, skill, type, false)
    for (const type of ON_BOTH_CLIENTS) effects().check(spirit, spirit, skill, type, false)
  }

  getDuelSkillTableDataByLevel(level: number, evilId: number): CSVDuelMatchFigthPlayer | undefined {
    return CSVDuelMatchFigthPlayerUtils.getDataByIdAndLevel(evilId, level)
  }

  getNextDuelSkillTableData(): CSVDuelMatchFigthPlayer | undefined {
    const level = PveDuelMatchLevelControl.getInstance().curLevel + 1
    return this.getDuelSkillTableDataByLevel(level, PveDuelMatchControl.getInstance().evilId)
  }
}
