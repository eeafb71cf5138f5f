import { type Goods, stacking } from '../items'
import { REUNION_HEART } from '../oldFriends'

export default [
  { id: REUNION_HEART, drawing: 'heart-with-ribbon', quality: 3, ...stacking, opensPrizes: true },
] satisfies Goods[]
