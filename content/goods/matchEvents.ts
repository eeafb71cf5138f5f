import { DUEL_TICKET } from '../events/duelMatch'
import { FEATHER } from '../events/godVsDemon'
import { type Goods, stacking } from '../items'

export default [
  { id: DUEL_TICKET, drawing: 'ticket', quality: 3, ...stacking },
  { id: FEATHER, drawing: 'feather', quality: 4, ...stacking },
] satisfies Goods[]
