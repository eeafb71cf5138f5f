import { quickCoopWaves } from '../../coopWaves'

export default quickCoopWaves()
