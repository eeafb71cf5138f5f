import type { Numbers } from '../numbers'
import { functions } from '../tables/functions'

const RUNE_STONES = 1060

/** A condition of trophies has their number as its id. */
export default {
  trophies: Number(functions.rows.find(({ id }) => id === RUNE_STONES)!.condition),
} satisfies Numbers
