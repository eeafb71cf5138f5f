import { plainWaves } from '../../trialWaves'

export default plainWaves(6)
