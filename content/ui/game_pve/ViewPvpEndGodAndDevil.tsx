import { arenaEnd } from '../theme/arenaEnd'
import { ItemPvpEndGodAndDevil } from './ItemPvpEndGodAndDevil'

/** The end of a battle of gods and demons. */
export const ViewPvpEndGodAndDevil = arenaEnd(ItemPvpEndGodAndDevil, 0)
