import type { SpawnScript } from '../../../src/modules/battle/base/monster/spawnScript'
import { fodder } from '../../guideWaves'

/** The first level is won when its last monster has fallen. */
export default [
  { time: 60, packs: [fodder('mushroom', 1, 6), fodder('goblin', 12, 5, 1.5), fodder('skull', 20, 8, 0.4)] },
] satisfies SpawnScript
