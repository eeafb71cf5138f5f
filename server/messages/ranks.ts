import { Enum_RANKLIST_TYPE } from '@/modules/protocol/data/enum/activity'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { attribute } from '../attributes'
import { bestWave } from '../cooperation'
import type { Feature } from '../features'
import { enshrine, hallOfFame, ofRoles } from '../ranks'
import { mondayOf, startOf, weekOf } from '../time'

// The two lists of the rank panel: trophies, and the best wave in co-op.

const { RANKLIST_TYPE_BATTLE: BATTLE, RANKLIST_TYPE_COOPRATION: COOPERATION } = Enum_RANKLIST_TYPE
const RESIDENTS_WAVES = { best: 60, seed: 'waves' }

export const feature: Feature = {
  standings(world, { rankType }) {
    if (rankType === BATTLE) return ofRoles(world, role => attribute(role, Attr.ROLE_ATTR_SCORE))
    return rankType === COOPERATION ? ofRoles(world, role => bestWave(role).wave, RESIDENTS_WAVES) : undefined
  },

  worldDay(world) {
    const monday = startOf(mondayOf(weekOf()))
    for (const rankType of [BATTLE, COOPERATION])
      if (hallOfFame(world)[rankType]?.time !== monday) enshrine(world, { rankType }, monday)
  },
}
