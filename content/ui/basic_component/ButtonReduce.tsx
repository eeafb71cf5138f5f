import { markButton } from '../theme/buttons'

/** Small minus: one down. */
export const ButtonReduce = markButton('minus', 'green', 48)
