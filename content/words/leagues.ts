import { DEFEATS_COST } from '../leagues'
import type { Numbers } from '../numbers'
import { settings } from '../settings'

export default {
  winPoints: settings.kingsleague_fight_win_base_score.value,
  penalty: DEFEATS_COST,
} satisfies Numbers
