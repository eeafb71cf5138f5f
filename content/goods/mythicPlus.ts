import { PASS_SCORE } from '../../src/modules/game_mythic_plus/mythicRules'
import { place } from '../art/icons'
import { picture } from '../art/svg'
import { type Goods, stacking } from '../items'
import { KEY_SHARD, MYTHIC_COIN } from '../mythicPlus'

export default [
  { id: PASS_SCORE, drawing: 'hamsa', quality: 3, ...stacking },
  { id: MYTHIC_COIN, drawing: 'mythic-coin', quality: 4, ...stacking },
  {
    id: KEY_SHARD,
    drawing: () =>
      picture('shard-key', 128, 128, place('old-key', 22, 22, 96) + place('puzzle-piece', 2, 2, 58)),
    quality: 3,
    ...stacking,
  },
] satisfies Goods[]
