import { BuffType } from '../../../src/modules/battle/base/buff/buffTypes'
import { HALT_BUFF } from '../../../src/modules/battle/base/rules'
import { CSVPveBuffData, CSVPveBuffGroup } from '../../../src/staticdata/skills'
import { Mark, shownAs } from '../../marks'
import { fixed } from '../../roster/phrases'
import { rows } from '../../rows'

const SECONDS = 3

export const halt = rows(CSVPveBuffData, [
  {
    id: HALT_BUFF,
    groupID: HALT_BUFF,
    type: BuffType.stun,
    isRefreshOneLevel: true,
    workTime: fixed(1000 * SECONDS),
    workCount: 1,
  },
])

export const haltGroup = rows(CSVPveBuffGroup, [
  { id: HALT_BUFF, maxNum: 1, animationIdVec: shownAs(Mark.stun) },
])
