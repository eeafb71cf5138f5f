import { WISHING_COIN } from '../events/wishingPool'
import { type Goods, stacking } from '../items'

export default [{ id: WISHING_COIN, drawing: 'full-moon', quality: 3, ...stacking }] satisfies Goods[]
