import { LUCKY_MONEY } from '../events/newYearCash'
import { type Goods, token } from '../items'

export default [{ id: LUCKY_MONEY, drawing: 'red-envelope', quality: 5, ...token }] satisfies Goods[]
