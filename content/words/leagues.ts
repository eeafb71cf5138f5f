import { DEFEATS_COST, SETTLE_HOURS } from '../leagues'
import type { Numbers } from '../numbers'
import { settings } from '../settings'

export default {
  winPoints: settings.kingsleague_fight_win_base_score.value,
  penalty: DEFEATS_COST,
  lastHour: 24 - SETTLE_HOURS,
} satisfies Numbers
