import { mythicWaves } from '../../mythicPlus'

export default mythicWaves(4)
