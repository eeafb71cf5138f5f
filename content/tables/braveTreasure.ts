import { braveTreasure } from '../braveTreasure'
import { groupDrawRows } from '../groupDraws'

export const { costs, shown, odds, pools, milestones } = groupDrawRows(braveTreasure)
