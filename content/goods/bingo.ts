import { BINGO_STAMP } from '../../src/modules/activity_bingo/bingos'
import { BINGO_BALL } from '../events/bingo'
import { type Goods, token } from '../items'

export default [
  { id: BINGO_BALL, drawing: 'pool-8-ball', quality: 3, ...token },
  { id: BINGO_STAMP, drawing: 'hibiscus', quality: 2, ...token },
] satisfies Goods[]
