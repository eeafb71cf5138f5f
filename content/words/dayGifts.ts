import { MONTH_CARD_DIAMONDS } from '../mall'
import type { Numbers } from '../numbers'

export default { cardDiamonds: MONTH_CARD_DIAMONDS } satisfies Numbers
