import { type Goods, stacking } from '../items'

export const MOP_UP_TICKET = 621001

export default [
  { id: MOP_UP_TICKET, drawing: 'sweep-ticket', quality: 3, info_word: 'item_info_621001', ...stacking },
] satisfies Goods[]
