import { markButton } from '../theme/buttons'

/** Small i: rules, details, contents of a chest. */
export const ButtonHelp = markButton('info', 'blue', 46)
