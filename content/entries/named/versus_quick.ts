import { quickened } from '../../coopWaves'
import versus from './versus'

export default quickened(versus)
