import { FightType } from '@/modules/battle/base/fightTypes'
import { Enum_RANKLIST_TYPE } from '@/modules/protocol/data/enum/activity'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { attribute } from '../attributes'
import type { Feature } from '../features'
import { enshrine, hallOfFame, ofRoles } from '../ranks'
import { kept } from '../roles'
import { mondayOf, startOf, weekOf } from '../time'

// The two lists of the rank panel: trophies, and the best wave in co-op.

const { RANKLIST_TYPE_BATTLE: BATTLE, RANKLIST_TYPE_COOPRATION: COOPERATION } = Enum_RANKLIST_TYPE
const RESIDENTS_WAVES = { best: 60, seed: 'waves' }

const best = kept('bestWave', () => ({ wave: 0 }))

export const feature: Feature = {
  standings(world, { rankType }) {
    if (rankType === BATTLE) return ofRoles(world, role => attribute(role, Attr.ROLE_ATTR_SCORE))
    return rankType === COOPERATION ? ofRoles(world, role => best(role).wave, RESIDENTS_WAVES) : undefined
  },

  deed(role, deed) {
    if (deed.name === 'reachedWave' && deed.fightType === FightType.cooperation)
      best(role).wave = Math.max(best(role).wave, deed.count)
  },

  worldDay(world) {
    const monday = startOf(mondayOf(weekOf()))
    for (const rankType of [BATTLE, COOPERATION])
      if (hallOfFame(world)[rankType]?.time !== monday) enshrine(world, { rankType }, monday)
  },
}
