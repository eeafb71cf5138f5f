import { VAULT_TICKET } from '../events/braveTreasure'
import { type Goods, stacking } from '../items'

export default [{ id: VAULT_TICKET, drawing: 'ticket', quality: 4, ...stacking }] satisfies Goods[]
