import { GUESS_COIN, GUESS_TICKET } from '../events/matchGuess'
import { type Goods, stacking } from '../items'

export default [
  { id: GUESS_TICKET, drawing: 'ticket', quality: 2, ...stacking },
  { id: GUESS_COIN, drawing: 'sports-medal', quality: 3, ...stacking },
] satisfies Goods[]
