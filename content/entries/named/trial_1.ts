import { trialWaves } from '../../trialWaves'

export default trialWaves(1)
