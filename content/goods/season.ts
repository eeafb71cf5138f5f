import { Honour } from '../../src/modules/homepage/season/seasonRules'
import { type Goods, stacking } from '../items'

export default [
  { id: Honour.total, drawing: 'reminder-ribbon', quality: 4, ...stacking, opensPrizes: true },
  { id: Honour.coin, drawing: 'honour-coin', quality: 3, ...stacking, opensPrizes: true },
] satisfies Goods[]
