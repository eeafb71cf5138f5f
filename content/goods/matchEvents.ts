import { DUEL_TICKET } from '../events/duelMatch'
import { FEATHER } from '../events/godVsDemon'
import { type Goods, token } from '../items'

export default [
  { id: DUEL_TICKET, drawing: 'boxing-glove', quality: 3, ...token },
  { id: FEATHER, drawing: 'wing', quality: 4, ...token },
] satisfies Goods[]
