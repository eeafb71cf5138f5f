import { ACHIEVEMENT_POINTS, DAILY_POINTS } from '../../src/modules/task/taskKinds'
import { type Goods, stacking } from '../items'

export default [
  { id: ACHIEVEMENT_POINTS, drawing: 'chequered-flag', quality: 3, ...stacking },
  { id: DAILY_POINTS, drawing: 'fire', quality: 2, ...stacking, opensPrizes: true },
] satisfies Goods[]
