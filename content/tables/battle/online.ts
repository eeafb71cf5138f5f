import { BuffType } from '../../../src/modules/battle/base/buff/buffTypes'
import { CSVPveBuffData } from '../../../src/staticdata/skills'
import { rows } from '../../rows'
import { settings } from '../../settings'

/** A monster that is behind its twin on the other client walks twice as fast. The battle says for how long. */
export const catchUp = rows(CSVPveBuffData, [
  {
    id: Number(settings.battle_sync_monster_position_buffid.value),
    type: BuffType.monsterSpeed,
    propertySourceTower: { paramAttribute: 0, paramMult: 0, paramAbs: 100 },
    propertySourceFix: true,
  },
])
