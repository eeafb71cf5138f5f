import { LoadingTipsTableData } from '../../src/staticdata/home'
import { rows } from '../rows'

const first = (['merge', 'summon', 'lives', 'level', 'boss'] as const).map(
  tip => `loading_tip_${tip}` as const,
)
const more = (['coop', 'team', 'guild'] as const).map(tip => `loading_tip_${tip}` as const)

/** Who has won some trophies also hears of what comes after the first battles. */
export const loadingTips = rows(LoadingTipsTableData, [
  { id: 1, score: 0, tips: first },
  { id: 2, score: 300, tips: [...first, ...more] },
])
