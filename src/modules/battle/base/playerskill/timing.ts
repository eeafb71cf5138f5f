import { CSVSkillEffectTableData, type CSVSkillTableData } from '@/staticdata/skills'
import { PveBuffControl } from '../buff/PveBuffControl'
import { MonsterState } from '../kinds'
import { PveMapControl } from '../map/PveMapControl'
import { PveMonsterControl } from '../monster/PveMonsterControl'
import { extras } from '../seams/extras'
import { EffectType } from '../skilleffect/effectTypes'
import { bonusOfEnergy } from '../skilleffect/playerskill/PveSkillEffectPlayerSpAttackAddDamage'
import { StatePVEPlayBoss } from '../state/StatePVEPlayBoss'
import type { BOTower } from '../tower/BOTower'
import { PveTowerControl } from '../tower/PveTowerControl'
import { VOPveControl } from '../vos/VOPveControl'

// When a player skill is worth one of its few uses.

/** The effects of trainers who act with every player skill. */
export const OF_TRAINERS = [
  EffectType.trainerBuffsMonstersAtSkill,
  EffectType.trainerRolls,
  EffectType.trainerBuffAtSkill,
] as const

type Rows = readonly CSVSkillEffectTableData[]
type Waste = (camp: number, row: CSVSkillEffectTableData, ofSkill: Rows) => string | undefined

/** By a skill's effect: the word that tells why it would do nothing now. */
const WASTES: Readonly<Record<number, Waste | undefined>> = {
  [EffectType.skillShoots]: camp =>
    hasMonsters(camp) || isBossComing(camp) ? undefined : 'player_skill_no_monster',
  [EffectType.skillSummons]: camp =>
    PveMapControl.getInstance().getTowerPositionNoTower(camp).length ? undefined : 'pve_fight_board_full',
  // It also cleanses.
  [EffectType.skillReplacesHero]: (camp, { p1 }) =>
    PveTowerControl.getInstance()
      .getTowerArrayByCamp(camp)
      .some(tower => tower.voRole.heroID === p1 || isHarmed(tower))
      ? undefined
      : 'player_skill_no_need',
  // Only what the latest use has spent counts.
  [EffectType.skillSpendsEnergy](camp, { p1 }, ofSkill) {
    const { sp, spAttack } = VOPveControl.getInstance().getPlayerInfoByCamp(camp)
    const gain = ofSkill.find(({ type }) => type === EffectType.skillDamageByEnergy)
    if (!gain || bonusOfEnergy(gain, Math.floor(sp * (p1 / 100))) > bonusOfEnergy(gain, spAttack))
      return undefined
    return bonusOfEnergy(gain, spAttack) < gain.p2 ? 'player_skill_no_gain' : 'player_skill_full'
  },
}

const isHarmed = (tower: BOTower): boolean =>
  PveBuffControl.getInstance()
    .getAllBuffByTarget(tower)
    .some(({ csvPveBuffData }) => csvPveBuffData.isDebuff)

export function wasteOf(camp: number, skill: CSVSkillTableData): string | undefined {
  const trainer = extras.trainer(camp)?.voRole
  if (OF_TRAINERS.some(type => trainer?.skillEffectMap.has(type))) return undefined
  const rows = skill.skillEffectVec.flatMap(id => CSVSkillEffectTableData.getData(id) ?? [])
  for (const row of rows) {
    const waste = WASTES[row.type]?.(camp, row, rows)
    if (waste) return waste
  }
  return undefined
}

export const hasMonsters = (camp: number): boolean =>
  PveMonsterControl.getInstance().getMonsterNumVector(camp).length > 0

export function isBossComing(camp: number): boolean {
  const monsters = PveMonsterControl.getInstance()
  return (
    StatePVEPlayBoss.bossEnterIng ||
    monsters
      .getMonsterNumVector(camp)
      .some(
        ({ stateType, voRole }) =>
          stateType === MonsterState.born && monsters.isBossType(voRole.csvMonsterData.type),
      )
  )
}
