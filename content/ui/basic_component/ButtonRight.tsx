import { markButton } from '../theme/buttons'

/** Arrow to the right: next page or greater value. */
export const ButtonRight = markButton('right', 'blue')
