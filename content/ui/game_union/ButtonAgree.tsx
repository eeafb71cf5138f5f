import { markButton } from '../theme/buttons'

/** Yes. */
export const ButtonAgree = markButton('check', 'green', 64)
