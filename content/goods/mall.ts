import { type Goods, stacking } from '../items'
import { Good } from '../prizes'

export default [
  { id: Good.gemTicket, drawing: 'gem-ticket', quality: 4, ...stacking },
  { id: Good.runeTicket, drawing: 'rune-ticket', quality: 3, ...stacking },
] satisfies Goods[]
