import type { CSVPveBuffData, CSVSkillEffectTableData, CSVSkillTableData } from '../src/staticdata/skills'
import { Sign } from './gear/entry'
import { fixed } from './roster/phrases'
import type { RowOf } from './rows'

// The words in which skills, their effects and their buffs are written.

export type Skill = Omit<RowOf<typeof CSVSkillTableData.columns>, 'id'>
export type Effect = Omit<RowOf<typeof CSVSkillEffectTableData.columns>, 'id'>
export type Buff = Omit<RowOf<typeof CSVPveBuffData.columns>, 'id'>

/** A boss's skill: first after so many milliseconds, then again and again. It stands and warns before it strikes. */
export const bossTimed = (id: number, first: number, every: number) => ({
  id,
  cdTime: fixed(every),
  cdTimeInit: fixed(every - first),
  isAction: true,
  releaseSkillDelay: 900,
  effectInitSkillStart: { id: Sign.warning },
})
