import { ARENA_TICKET } from '../events/arenas'
import { type Goods, stacking } from '../items'

export default [{ id: ARENA_TICKET, drawing: 'admission-tickets', quality: 3, ...stacking }] satisfies Goods[]
