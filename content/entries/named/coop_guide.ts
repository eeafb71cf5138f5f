import { coopWaves } from '../../coopWaves'

/** The robot partner can hold these alone. */
export default coopWaves(0.3).slice(0, 7)
