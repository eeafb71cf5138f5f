import { coopWaves, quickened } from '../../coopWaves'

export default quickened(coopWaves())
