import { DUEL_TICKET } from '../events/duelMatch'
import { FEATHER } from '../events/godVsDemon'
import { type Goods, token } from '../items'

export default [
  { id: DUEL_TICKET, drawing: 'duel-ticket', quality: 3, ...token },
  { id: FEATHER, drawing: 'divine-feather', quality: 4, ...token },
] satisfies Goods[]
