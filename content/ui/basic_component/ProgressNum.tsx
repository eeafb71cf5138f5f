import { bar } from '../theme/bars'

/** Progress bar whose text is a field of its own. */
export const ProgressNum = bar('txt_num')
