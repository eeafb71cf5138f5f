import { PASS_SCORE } from '../../src/modules/game_mythic_plus/mythicRules'
import { type Goods, stacking } from '../items'
import { KEY_SHARD, MYTHIC_COIN } from '../mythicPlus'

export default [
  { id: PASS_SCORE, drawing: 'crescent-moon', quality: 3, ...stacking },
  { id: MYTHIC_COIN, drawing: 'mythic-coin', quality: 4, ...stacking },
  { id: KEY_SHARD, drawing: 'key-shard', quality: 3, ...stacking },
] satisfies Goods[]
