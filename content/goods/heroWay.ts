import { HERO_WAY_STAR } from '../../src/modules/hero_ways/heroWay'
import { type Goods, stacking } from '../items'

export default [
  { id: HERO_WAY_STAR, drawing: 'eight-pointed-star', quality: 4, ...stacking, opensPrizes: true },
] satisfies Goods[]
