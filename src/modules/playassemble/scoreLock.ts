import { word } from '@/globals/word'
import type { VOActivityInfo } from '@/modules/activitys/vos/VOActivityInfo'
import { hint } from '@/modules/hint/hint'
import { MeControl } from '@/modules/me_data/MeControl'

/** What a card says to a player with too few trophies. */
export const scoreLock = (
  needed: number,
  score = MeControl.getInstance().voRole.score,
): string | undefined => (score < needed ? word('random_arena_not_enough_cup', needed - score) : undefined)

/** Any activity may ask for a best score. */
export const bestScoreLock = ({ m_activityTableData: row }: VOActivityInfo): string | undefined =>
  scoreLock(row.condMaxScore, MeControl.getInstance().voRole.maxScore)

/** If they don't have them, the player is told so. */
export function checkScore(needed: number, score = MeControl.getInstance().voRole.score): boolean {
  if (score < needed) hint('random_arena_not_enough_cup', needed - score)
  return score >= needed
}
