import { LoadingTipsTableData } from '../../src/staticdata/home'
import { rows } from '../rows'

const first = [
  'loading_tip_merge',
  'loading_tip_sent',
  'loading_tip_summon',
  'loading_tip_lives',
  'loading_tip_level',
  'loading_tip_boss',
  'loading_tip_chick',
] as const
const more = [
  'loading_tip_coop',
  'loading_tip_bounty',
  'loading_tip_treasure',
  'loading_tip_team',
  'loading_tip_guild',
] as const

/** A player who has won some trophies also hears of what comes after the first battles. */
export const loadingTips = rows(LoadingTipsTableData, [
  { id: 1, score: 0, tips: first },
  { id: 2, score: 300, tips: [...first, ...more] },
])
