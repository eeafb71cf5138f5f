import { markButton } from '../theme/buttons'

/** Arrow to the left: previous page or smaller value. */
export const ButtonLeft = markButton('left', 'blue')
