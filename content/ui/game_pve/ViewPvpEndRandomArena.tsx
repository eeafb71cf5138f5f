import { arenaEnd } from '../theme/arenaEnd'
import { ItemPvpEndRandomArenaResult } from './ItemPvpEndRandomArenaResult'

/** The end of a battle in one of the timed arenas. */
export const ViewPvpEndRandomArena = arenaEnd(ItemPvpEndRandomArenaResult, 30)
