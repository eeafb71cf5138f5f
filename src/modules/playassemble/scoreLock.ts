import { word } from '@/globals/word'
import type { VOActivityInfo } from '@/modules/activitys/vos/VOActivityInfo'
import { hint } from '@/modules/hint/hint'
import { MeControl } from '@/modules/me_data/MeControl'

const missingNow = (needed: number): number => needed - MeControl.getInstance().voRole.score
/** The trophies that the player's best still lacks for an activity; any may ask for some. */
const missingForBest = ({ m_activityTableData: row }: VOActivityInfo): number =>
  MeControl.getInstance().trophiesMissingFor(row.condMaxScore)

const lock = (missing: number): string | undefined =>
  missing > 0 ? word('random_arena_not_enough_cup', missing) : undefined

/** If trophies are missing, the player is told so. */
function check(missing: number): boolean {
  if (missing > 0) hint('random_arena_not_enough_cup', missing)
  return missing <= 0
}

/** What a card says to a player with too few trophies. */
export const scoreLock = (needed: number): string | undefined => lock(missingNow(needed))
export const bestScoreLock = (activity: VOActivityInfo): string | undefined => lock(missingForBest(activity))

export const checkScore = (needed: number): boolean => check(missingNow(needed))
export const checkBestScore = (activity: VOActivityInfo): boolean => check(missingForBest(activity))
