import { type Goods, stacking } from '../items'
import { Good } from '../prizes'

export default [
  { id: Good.gemTicket, drawing: 'ring', quality: 4, ...stacking },
  { id: Good.runeTicket, drawing: 'nazar-amulet', quality: 3, ...stacking },
] satisfies Goods[]
