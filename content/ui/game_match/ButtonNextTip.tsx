import { markButton } from '../theme/buttons'

/** Shows another tip. */
export const ButtonNextTip = markButton('right', 'blue')
