import { ConfigIntTableDataUtils } from '@/modules/utils/ConfigIntTableDataUtils'
import type { BattlePlayerSkillTableData, CSVSkillTableData } from '@/staticdata/skills'
import { RoleType } from '../kinds'
import { TowerAttribute } from '../tower/attributes'
import { VORole } from './VORole'

/** So many uses count as no limit. */
export const UNLIMITED_USES = 999

/** A skill of the player's own, which their figure casts. */
export class VOPlayerSkill extends VORole {
  override roleType: number = RoleType.playerSkill
  /** Milliseconds until it is ready. */
  cdValue = 0
  cdMax = 0
  useNum = 0
  useNumMax = 0
  /** Mythic plus: which of the skill's effects its player has chosen. */
  useSkillIndex = 0

  constructor(
    readonly csvSkillTable: CSVSkillTableData,
    /** A season's skill of mythic plus has none. */
    readonly csvPlayerSkillData?: BattlePlayerSkillTableData,
  ) {
    super()
  }

  get isSpent(): boolean {
    return this.useNum >= this.useNumMax
  }

  override getTableDataAttributeByType(type: number): number {
    return type === TowerAttribute.critDamage ? 100 * ConfigIntTableDataUtils.getBattleInitCritValue() : 0
  }
}
