import { CSVSkillEffectTableData, type CSVSkillTableData } from '@/staticdata/skills'

/** The effect rows of a skill that exist, in its order. */
export const effectsOf = (skill: CSVSkillTableData): CSVSkillEffectTableData[] =>
  skill.skillEffectVec.flatMap(id => CSVSkillEffectTableData.getData(id) ?? [])
