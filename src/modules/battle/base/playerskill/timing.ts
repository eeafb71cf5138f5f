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

const FULL = 'player_skill_full'

type Rows = readonly CSVSkillEffectTableData[]
type Waste = (camp: number, row: CSVSkillEffectTableData, ofSkill: Rows) => string | undefined

const needsMonsters: Waste = camp =>
  hasMonsters(camp) || isBossComing(camp) ? undefined : 'player_skill_no_monster'

/** By a skill's effect: the word that tells why it would do nothing now. */
const WASTES: Readonly<Record<number, Waste | undefined>> = {
  [EffectType.skillShoots]: needsMonsters,
  [EffectType.skillBuffsMonsters]: needsMonsters,
  [EffectType.skillSummons]: camp =>
    PveMapControl.getInstance().getTowerPositionNoTower(camp).length ? undefined : 'pve_fight_board_full',
  // The new piece is free of harmful buffs, so replacing a harmed one is worth a use, too.
  [EffectType.skillReplacesHero]: (camp, { p1 }) =>
    PveTowerControl.getInstance()
      .getTowerArrayByCamp(camp)
      .some(tower => tower.voRole.heroID === p1 || isHarmed(tower))
      ? undefined
      : 'player_skill_no_need',
  [EffectType.skillSpendsEnergy](camp, _row, ofSkill) {
    const { now, next, most } = bonuses(camp, ofSkill)
    if (next > now) return undefined
    return now < most ? 'player_skill_no_gain' : FULL
  },
}

/** What the energy of the latest use adds to the damage, and what another use would: only one counts. */
function bonuses(camp: number, ofSkill: Rows): { now: number; next: number; most: number } {
  const rowOf = (wanted: number) => ofSkill.find(({ type }) => type === wanted)
  const [spends, gain] = [rowOf(EffectType.skillSpendsEnergy), rowOf(EffectType.skillDamageByEnergy)]
  if (!spends || !gain) return { now: 0, next: 0, most: 0 }
  const { sp, spAttack } = VOPveControl.getInstance().getPlayerInfoByCamp(camp)
  const next = bonusOfEnergy(gain, Math.floor(sp * (spends.p1 / 100)))
  return { now: bonusOfEnergy(gain, spAttack), next, most: gain.p2 }
}

/** Whether the skill has nothing more to bring in this battle. */
export const isFull = (camp: number, skill: CSVSkillTableData | undefined): boolean =>
  !!skill && wasteOf(camp, skill) === FULL

const isHarmed = (tower: BOTower): boolean =>
  PveBuffControl.getInstance()
    .getAllBuffByTarget(tower)
    .some(({ csvPveBuffData }) => csvPveBuffData.isDebuff)

export function wasteOf(camp: number, skill: CSVSkillTableData): string | undefined {
  const rows = skill.skillEffectVec.flatMap(id => CSVSkillEffectTableData.getData(id) ?? [])
  const trainer = extras.trainer(camp)?.voRole
  // A trainer's answer is worth a use, but no lasting bonus.
  if (OF_TRAINERS.some(type => trainer?.skillEffectMap.has(type))) {
    const { now, next } = bonuses(camp, rows)
    return next < now ? 'player_skill_no_gain' : undefined
  }
  for (const row of rows) {
    const waste = WASTES[row.type]?.(camp, row, rows)
    if (waste) return waste
  }
  return undefined
}

const hasMonsters = (camp: number): boolean =>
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
