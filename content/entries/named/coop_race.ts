import { raceWaves } from '../../coopWaves'

export default raceWaves()
