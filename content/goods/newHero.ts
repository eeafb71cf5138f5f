import { PEACH, ROSE } from '../events/newHero'
import { type Goods, token } from '../items'

export default [
  { id: ROSE, drawing: 'bouquet', quality: 3, ...token },
  { id: PEACH, drawing: 'peach', quality: 3, ...token },
] satisfies Goods[]
