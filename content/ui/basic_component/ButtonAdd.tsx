import { markButton } from '../theme/buttons'

/** Small plus: get more, or one up. */
export const ButtonAdd = markButton('plus', 'green', 48)
