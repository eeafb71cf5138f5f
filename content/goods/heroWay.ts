import { HERO_WAY_STAR } from '../../src/modules/hero_ways/heroWay'
import { star } from '../art/marks'
import { type Goods, stacking } from '../items'

export default [
  { id: HERO_WAY_STAR, drawing: () => star('blue', 96), quality: 4, ...stacking, opensPrizes: true },
] satisfies Goods[]
