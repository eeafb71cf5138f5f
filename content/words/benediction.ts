import events from '../events/benediction'
import type { Numbers } from '../numbers'
import { blessing, tokens } from '../tables/benediction'

const [least, more, most] = events[0].paramVec1
const [, diamonds] = blessing.rows[0].costItem!
const [{ rechargeNum, dayMaxNum }] = tokens.rows

export default {
  yuan: rechargeNum! / 100,
  perDay: dayMaxNum,
  diamonds: diamonds.dropNum,
  least,
  more,
  most,
} satisfies Numbers
