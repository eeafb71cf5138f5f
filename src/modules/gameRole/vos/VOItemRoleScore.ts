import type { RoleScoreTableData } from '@/staticdata/leagues'

/** One step of the trophy ladder, and how far the player is on it. */
export class VOItemRoleScore {
  tableData: RoleScoreTableData | undefined
  /** The trophies at which it begins. */
  showValue = 0
  /** It is reached. */
  isFinish = false
  /** Trophies from here to the next step; 0 for the last. */
  nextMax = 0
  /** The player's trophies above its beginning. */
  nextValue = 0
  isCurrent = false
  /** The last step, and reached. */
  isTop = false
}
