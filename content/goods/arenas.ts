import { ARENA_TICKET } from '../events/arenas'
import { type Goods, token } from '../items'

export default [{ id: ARENA_TICKET, drawing: 'arena-ticket', quality: 3, ...token }] satisfies Goods[]
