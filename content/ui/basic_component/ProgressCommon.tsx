import { bar } from '../theme/bars'

/** Progress bar with its text. */
export const ProgressCommon = bar('title')
