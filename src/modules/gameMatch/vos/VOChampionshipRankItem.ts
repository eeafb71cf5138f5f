import type { PTCL_T_Match_ChampionshipRank } from '@/modules/protocol/match'

/** A row of the co-op championship's list, as the match has brought it. */
export interface VOChampionshipRankItem {
  readonly fight_data: PTCL_T_Match_ChampionshipRank
  /** From 1. */
  readonly rank: number
  readonly me: boolean
}
