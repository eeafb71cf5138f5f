import { WISHING_COIN } from '../events/wishingPool'
import { type Goods, token } from '../items'

export default [{ id: WISHING_COIN, drawing: 'wishing-coin', quality: 3, ...token }] satisfies Goods[]
