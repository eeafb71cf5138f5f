import { groupDrawRows } from '../groupDraws'
import { turntable } from '../turntable'

export const { costs, shown, odds, pools, milestones } = groupDrawRows(turntable)
