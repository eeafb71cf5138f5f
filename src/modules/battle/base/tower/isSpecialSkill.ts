import type { CSVSkillTableData } from '@/staticdata/skills'

/** The `skillType` that is released as soon as the tower stands, and is no attack. */
export const AT_ONCE = 2
/** From this cooldown on a skill that is no attack has a movement of its own, and is always heard. */
export const RARE_CD = 2000

/** `cd`: the cooldown in force, where that is known. */
export const isSpecialSkill = (
  { isAction, skillType, cdTime }: CSVSkillTableData,
  cd = cdTime.paramAbs,
): boolean => !isAction && skillType !== AT_ONCE && cd >= RARE_CD
