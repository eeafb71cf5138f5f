import { CSVPveBuffData, CSVPveBuffGroup } from '@/staticdata/skills'
import { PveBuffControl } from '../../buff/PveBuffControl'
import type { VORole } from '../../vos/VORole'
import { giveBuffs, holderOf } from '../pieces'

/**
 * Adds or removes the buff, one by one, by so many as the piece lacks or has too many. No more than its group holds: what a
 * piece has counted may come from another client, which could name billions and stop the page for hours.
 */
export function keepStacks(piece: VORole, buffId: number, lacking: number): void {
  const most = CSVPveBuffGroup.getData(CSVPveBuffData.getData(buffId)?.groupID ?? 0)?.maxNum ?? 1
  const count = Math.min(Math.abs(lacking), most)
  for (let i = 0; i < count; i++)
    if (lacking > 0) giveBuffs(piece, [buffId])
    else PveBuffControl.getInstance().removeBuffByID(holderOf(piece), buffId, true)
}
