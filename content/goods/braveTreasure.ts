import { VAULT_TICKET } from '../events/braveTreasure'
import { type Goods, token } from '../items'

export default [{ id: VAULT_TICKET, drawing: 'vault-ticket', quality: 4, ...token }] satisfies Goods[]
