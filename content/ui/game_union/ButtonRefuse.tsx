import { markButton } from '../theme/buttons'

/** No. */
export const ButtonRefuse = markButton('cross', 'red', 64)
