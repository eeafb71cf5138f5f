import { Enum_ErrorCode_Sociaty as Code } from '@/modules/protocol/data/enum/errors'

export const WarStep = { none: 0, gather: 1, fight: 2, count: 3, rest: 4 } as const
export const GradeChange = { none: 0, up: 1, down: 2 } as const

/** They are also the battle arrays that hold the squads' runes and gems. */
export const SQUAD_IDS: readonly number[] = [10, 11, 12]
export const SQUAD_SIZE = 5

/** The two grades that have a ranking. */
export const TopGrade = { king: 7, star: 6 } as const
const STARS_PROMOTED = 5

/** The row of the war's rules among those of activities. */
export const WAR_RULES = 857001

export const WarRefusal = {
  noGuild: Code.ErrorCode_Sociaty_War_NoWarSociaty,
  noBattles: Code.ErrorCode_Sociaty_War_NoBossBattleNum,
  noBoss: Code.ErrorCode_Sociaty_War_NoBoss,
  bossDead: Code.ErrorCode_Sociaty_War_BossNoHP,
  noSquad: Code.ErrorCode_Sociaty_War_NoBattleArray,
  squadUsed: Code.ErrorCode_Sociaty_War_BattleArrayUse,
  notNow: Code.ErrorCode_Sociaty_War_NoStep,
  barred: Code.ErrorCode_Sociaty_War_Forbid,
  tooFewHeroes: Code.ErrorCode_Sociaty_War_BattleHeroNum,
} as const

export const WAR_WORDS = {
  [WarRefusal.noGuild]: 'txt_union_war_no_entry',
  [WarRefusal.noBattles]: 'union_war_no_battles',
  [WarRefusal.bossDead]: 'txt_union_war_boss_is_death',
  [WarRefusal.squadUsed]: 'txt_union_war_boss_have_taken_fight',
  [WarRefusal.notNow]: 'txt_union_war_no_fight',
  [WarRefusal.barred]: 'txt_union_war_number_blocked',
  [WarRefusal.tooFewHeroes]: 'union_forever_war_match_team_heros_not_enough',
} as const

/** What its place among `count` guilds of a top grade means for one that has the grade's least score. */
export function changeByGradeRank(grade: number, rank: number, count: number): number {
  if (grade === TopGrade.star) return rank <= STARS_PROMOTED ? GradeChange.up : GradeChange.none
  return grade === TopGrade.king && rank > Math.ceil(count / 2) ? GradeChange.down : GradeChange.none
}
