import type { SpawnScript } from '../../../src/modules/battle/base/monster/spawnScript'
import { fodder, rivalsDoom, rivalsFodder, sentInLessons } from '../../guideWaves'

export default [
  {
    time: 90,
    sent: sentInLessons,
    packs: [fodder('mushroom', 1, 8, 1.5), fodder('goblin', 13, 14), rivalsFodder(8), rivalsDoom(18, 5)],
  },
] satisfies SpawnScript
