import type { Numbers } from '../numbers'
import { boards } from '../tables/bingo'

export default { lines: boards.rows[0].limitBingoPrizeNum } satisfies Numbers
