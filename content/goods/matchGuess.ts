import { GUESS_COIN, GUESS_TICKET } from '../events/matchGuess'
import { type Goods, token } from '../items'

export default [
  { id: GUESS_TICKET, drawing: 'guess-ticket', quality: 2, ...token },
  { id: GUESS_COIN, drawing: 'sports-medal', quality: 3, ...token },
] satisfies Goods[]
