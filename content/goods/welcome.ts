import { WELCOME_BADGE } from '../events/welcome'
import { type Goods, stacking } from '../items'

export default [
  { id: WELCOME_BADGE, drawing: 'welcome-badge', quality: 3, ...stacking, opensPrizes: true },
] satisfies Goods[]
