import { type Goods, stacking } from '../items'
import { LEAGUE_COIN, LEAGUE_MEDAL } from '../leagues'

export default [
  { id: LEAGUE_COIN, drawing: 'league-coin', quality: 3, ...stacking },
  { id: LEAGUE_MEDAL, drawing: '1st-place-medal', quality: 5, ...stacking },
] satisfies Goods[]
