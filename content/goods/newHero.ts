import { PEACH, ROSE } from '../events/newHero'
import { type Goods, stacking } from '../items'

export default [
  { id: ROSE, drawing: 'bouquet', quality: 3, ...stacking },
  { id: PEACH, drawing: 'peach', quality: 3, ...stacking },
] satisfies Goods[]
