import { TypeGameRollConst as Roll } from '@/consts/TypeGameRollConst'
import { SkillParamStructUtils } from '@/modules/battle/base/utils/SkillParamStructUtils'
import { CSVGameRollHeroSkillTableDataUtils as Skills } from '@/modules/utils/pve'
import type { StructSkillParam } from '@/staticdata/cells'
import {
  CSVGameRollBuffGroupTableData,
  CSVGameRollBuffTableData,
  type CSVGameRollHeroLevelTableData,
  type CSVGameRollHeroSkillTableData,
  type CSVGameRollHeroTableData,
} from '@/staticdata/minigames'

const SHORTEST_INTERVAL = 100

export type Skill = CSVGameRollHeroSkillTableData

/** The hero of a roll game: their buffs, and the skills that follow from level and kills. */
export class RollHero {
  killNum = 0
  /** What critical hits have added so far, in percent. */
  fury = 0

  private buffs: { readonly row: CSVGameRollBuffTableData; lifeTime: number }[] = []
  /** Milliseconds since the last volley, by the skill's place in the level's row. */
  private readonly cdTimes: number[] = []

  constructor(readonly csvHero: CSVGameRollHeroTableData) {
    for (const id of this.csvHeroLevel?.initBuff ?? []) this.addBuff(id)
  }

  valueOfParam(param: Readonly<StructSkillParam>): number {
    return SkillParamStructUtils.getBasicAttribute(param, this.csvHero)
  }

  base(attribute: number): number {
    return SkillParamStructUtils.getHeroAttrByType(this.csvHero, attribute)
  }

  get csvHeroLevel(): CSVGameRollHeroLevelTableData | undefined {
    const { heroLevel } = Roll.attribute
    return Skills.getHeroDataByLevel(this.csvHero.id, this.base(heroLevel) + this.getBuffAttribute(heroLevel))
  }

  get lines(): number {
    return 1 + this.getBuffAttribute(Roll.attribute.bulletLine)
  }

  /** How many buffs of each group the hero has. */
  get buffGroups(): Map<number, number> {
    const counts = new Map<number, number>()
    for (const { row } of this.buffs) counts.set(row.groupID, (counts.get(row.groupID) ?? 0) + 1)
    return counts
  }

  /** One that doesn't `recover` stays for the game. A full group takes no more. */
  addBuff(id: number): void {
    const row = CSVGameRollBuffTableData.getData(id)
    const most = row && CSVGameRollBuffGroupTableData.getData(row.groupID)?.max
    if (!row || (most && (this.buffGroups.get(row.groupID) ?? 0) >= most)) return
    this.buffs.push({
      row,
      lifeTime: row.recover ? this.valueOfParam(row.workTime) : Number.POSITIVE_INFINITY,
    })
  }

  /** Lets time pass, and fires the skills that are due. What is over an interval is dropped. */
  refresh(ms: number, fire: (skill: Skill) => void): void {
    for (const [at, id] of (this.csvHeroLevel?.initSkill ?? []).entries()) {
      const skill = this.shapeOf(id)
      if (!skill) continue
      const interval = this.valueOfParam(skill.cdTime) + this.getBuffAttribute(Roll.attribute.speed)
      this.cdTimes[at] = (this.cdTimes[at] ?? 0) + ms
      if (this.cdTimes[at] < Math.max(SHORTEST_INTERVAL, interval)) continue
      this.cdTimes[at] = 0
      fire(skill)
    }
    for (const buff of this.buffs) buff.lifeTime -= ms
    if (this.buffs.some(buff => buff.lifeTime <= 0)) this.buffs = this.buffs.filter(buff => buff.lifeTime > 0)
  }

  private shapeOf(id: number): Skill | undefined {
    const skill = Skills.getCSVSkill(id)
    if (skill?.effectType !== Roll.effect.killNumChangeTower) return skill
    const [kills, next] = skill.paramVec
    return this.killNum >= kills ? Skills.getCSVSkill(next) : skill
  }

  private getBuffAttribute(attribute: number): number {
    let sum = 0
    for (const { row } of this.buffs)
      if (row.attribute.paramAttribute === attribute) sum += this.valueOfParam(row.attribute)
    return sum
  }
}
