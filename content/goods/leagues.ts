import { type Goods, stacking } from '../items'
import { LEAGUE_COIN, LEAGUE_MEDAL } from '../leagues'

export default [
  { id: LEAGUE_COIN, drawing: 'fleur-de-lis', quality: 4, ...stacking },
  { id: LEAGUE_MEDAL, drawing: 'military-medal', quality: 5, ...stacking },
] satisfies Goods[]
