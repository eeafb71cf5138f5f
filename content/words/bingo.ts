import type { Numbers } from '../numbers'
import { boards, totalRows } from '../tables/bingo'

const [{ limitBingoPrizeNum: lines, dayCommonNum: dayDraws }] = boards.rows
/** The last prize for many draws ends them. */
const draws = Number(totalRows.rows.at(-1)?.condTotalDrawNum)

export default { lines, dayDraws, draws } satisfies Numbers
