import { BuffType } from '../../../src/modules/battle/base/buff/buffTypes'
import { HALT_BUFF, HALT_MS } from '../../../src/modules/battle/base/rules'
import { CSVPveBuffData, CSVPveBuffGroup } from '../../../src/staticdata/skills'
import { Mark, shownAs } from '../../marks'
import { fixed } from '../../roster/phrases'
import { rows } from '../../rows'

export const halt = rows(CSVPveBuffData, [
  {
    id: HALT_BUFF,
    groupID: HALT_BUFF,
    type: BuffType.stun,
    isRefreshOneLevel: true,
    workTime: fixed(HALT_MS),
    workCount: 1,
  },
])

export const haltGroup = rows(CSVPveBuffGroup, [
  { id: HALT_BUFF, maxNum: 1, animationIdVec: shownAs(Mark.frozen) },
])
