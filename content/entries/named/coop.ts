import { coopWaves } from '../../coopWaves'

export default coopWaves()
