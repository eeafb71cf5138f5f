import { FunctionId } from '../../src/modules/newopenfunction/FunctionId'
import { DEFEATS_COST, FRAME_PLACES, SETTLE_HOURS } from '../leagues'
import type { Numbers } from '../numbers'
import { opensAt } from '../opening'
import { settings } from '../settings'

export default {
  winPoints: settings.kingsleague_fight_win_base_score.value,
  penalty: DEFEATS_COST,
  shopTrophies: opensAt(FunctionId.kingLeague),
  shopLegends: settings.kingleague_open_heros.value,
  framePlaces: FRAME_PLACES,
  lastHour: 24 - SETTLE_HOURS,
} satisfies Numbers
