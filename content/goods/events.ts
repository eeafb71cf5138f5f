import { STAR_SAND } from '../events/starMarket'
import { type Goods, stacking } from '../items'

export default [{ id: STAR_SAND, drawing: 'dizzy', quality: 3, ...stacking }] satisfies Goods[]
